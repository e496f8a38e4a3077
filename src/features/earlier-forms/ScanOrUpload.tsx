import { useEffect, useState } from 'react';
import type { PageProps } from '@/navigation/pages';
import { knownPicture, storePicture } from '@/services/account-opening/applicationPictures';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { loadDocument, saveProgress, sendIdCard } from '@/store/slices/onboarding';
import { evenLines } from '@/ui/evenLines';
import { PictureSlot } from '@/ui/kyc/PictureSlot';
import { EarlierForm } from './EarlierForm';
import { SaveProgress } from './SaveProgress';

const texts = textTable({
  front: ['Please add the front of your ID card', 'กรุณาเพิ่มรูปหน้าบัตรประชาชน'],
  back: ['Please add the back of your ID card', 'กรุณาเพิ่มรูปหลังบัตรประชาชน'],
});

const sides = ['front', 'back'] as const;
const labels = { front: mapOnboarding.scanFront, back: mapOnboarding.scanBack };

/** Both sides of the Thai ID card. */
export default function ScanOrUpload({ route: { params } }: PageProps<{ isReKyc: boolean }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  // After a new start the app has forgotten it, but only Thai customers have such a card.
  const nationality = useAppSelector(({ onboardingReducer }) => onboardingReducer.nationality) || 'THAI';
  const [card, setCard] = useState({ front: '', back: '' });
  const missing = sides.find((side) => !card[side]);
  // Whoever comes back has photographed it already, be it on another phone.
  useEffect(() => {
    for (const side of sides) {
      knownPicture(`imageUri_${side}`).then((uri = '') => setCard((now) => ({ ...now, [side]: now[side] || uri })));
    }
  }, []);
  const keep = async (side: (typeof sides)[number], taken: string) => {
    const uri = await storePicture(`imageUri_${side}`, taken);
    setCard((now) => ({ ...now, [side]: uri }));
    dispatch(loadDocument({ [`thaiCard${side}`]: uri }));
  };
  return (
    <EarlierForm
      dot={1}
      lead={mapOnboarding.scanThaiID}
      isReKyc={params?.isReKyc}
      missing={missing && texts[missing]}
      onNext={() => dispatch(sendIdCard(card))}
      beside={
        <SaveProgress
          disabled={!!missing}
          onPress={() => dispatch(saveProgress({ milestone: 1, nationality, tells: true }))}
        />
      }
    >
      {sides.map((side) => (
        <PictureSlot
          key={side}
          takesUnstamped
          image={card[side]}
          checkImage={`id_${side}_default`}
          disabled={side === 'back' && !card.front}
          onPicture={(uri) => keep(side, uri)}
        >
          {evenLines(t(labels[side]))}
        </PictureSlot>
      ))}
    </EarlierForm>
  );
}
