import { useState } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppDispatch, useText } from '@/store/hooks';
import { loadDocument, sendCreditCard } from '@/store/slices/onboarding';
import { PictureSlot } from '@/ui/kyc/PictureSlot';
import { EarlierForm } from './EarlierForm';

/** A paper that shows what a foreigner has. It may be left out. */
export default function UploadCreditCard({ route: { params } }: PageProps<{ isReKyc: boolean }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const [creditCard, setCreditCard] = useState('');
  const keep = (uri: string) => {
    setCreditCard(uri);
    dispatch(loadDocument({ creditCard: uri }));
  };
  return (
    <EarlierForm
      dot={4}
      lead={mapOnboarding.pleaseUploadDocuments_optional}
      isReKyc={params?.isReKyc}
      onNext={() => (creditCard ? dispatch(sendCreditCard(creditCard)) : go('UploadBankDetails'))}
    >
      <PictureSlot image={creditCard} checkImage="bank_book_default" onPicture={keep}>
        {t(mapOnboarding.creditCardStatement)}
      </PictureSlot>
    </EarlierForm>
  );
}
