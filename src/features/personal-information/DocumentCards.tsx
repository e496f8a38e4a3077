import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { beginEdit } from '@/services/account-opening/applicationStatus';
import { waysToPicture } from '@/services/account-opening/documentPictures';
import { applicationSections as titles } from '@/shared/texts/profile';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { editDocument } from '@/store/slices/profile';
import { Carousel } from '@/ui/Carousel';
import { ReviewPicture, reviewWidth } from '@/ui/kyc/ReviewCard';
import { isPad, widthPercentageToDP } from '@/ui/theme';

const texts = textTable({
  idCard: ['ID Card (Front)', 'หน้าบัตรประชาชน'],
  passport: ['Passport', 'พาสปอร์ต'],
  selfie: ['Photo id card couple selfie', 'รูปถ่ายเซลฟี่คู่บัตรประชาชน'],
  passportSelfie: ['Photo passport couple selfie', 'รูปถ่ายเซลฟี่คู่พาสปอร์ต'],
});

/** The papers, by the code of their kind. */
const thai = [
  { code: '1', title: titles.idCard, note: texts.idCard, sample: 'id_front_default' },
  { code: '9', title: titles.selfie, note: texts.selfie, sample: 'id_selfie_default' },
];
const foreign = [
  { code: '7', title: titles.passport, note: texts.passport, sample: 'passport_front_default' },
  { code: '9', title: titles.passportSelfie, note: texts.passportSelfie, sample: 'id_selfie_default' },
];

/** Where the cards of an application stand: the next one looks in. On a tablet they keep to the middle. */
export const cardPlace = isPad
  ? { width: widthPercentageToDP(53), start: widthPercentageToDP(23.5) }
  : { width: reviewWidth, start: widthPercentageToDP(8) };

/** The pictures that came with an application, each with the ways to another one. */
export function DocumentCards({ isForeigner }: { isForeigner: boolean }) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { documents, loading } = useAppSelector(({ profileReducer }) => profileReducer);
  const [taken, setTaken] = useState<Readonly<Record<string, string>>>({});
  const endCamera = useRef<() => void>(undefined);
  // The camera has closed, with a picture or without, or the customer has gone elsewhere from there.
  useFocusEffect(useCallback(() => endCamera.current?.(), []));
  useEffect(() => () => endCamera.current?.(), []);

  const waysTo = (code: string) => {
    const ways = waysToPicture((uri) => {
      setTaken((before) => ({ ...before, [code]: uri }));
      dispatch(editDocument({ [code]: uri }));
    });
    return {
      onCameraPress() {
        endCamera.current = beginEdit();
        ways.onCameraPress();
      },
      async onUploadPress() {
        const endEdit = beginEdit();
        await ways.onUploadPress();
        endEdit();
      },
    };
  };
  const draw = ({ code, title, note, sample }: (typeof thai)[number]) => {
    const sends = loading.includes(code);
    const known = documents.find(({ typeCode }) => typeCode === code)?.url;
    return (
      <ReviewPicture
        title={title}
        note={t(note)}
        image={(sends && taken[code]) || known}
        checkImage={sample}
        sends={sends}
        ways={waysTo(code)}
      />
    );
  };
  return <Carousel ends neighbours onBlue {...cardPlace} items={isForeigner ? foreign : thai} renderItem={draw} />;
}
