import { useEffect, useState } from 'react';
import { go, leave } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { activityLog, tapEvent } from '@/services/activity';
import { consentRecord } from '@/services/consents';
import { ndidTerms } from '@/shared/texts/legalParagraphs';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { updateUserPdpa } from '@/store/slices/onboarding';
import { Dialog } from '@/ui/Dialog';
import { TermsPage } from '@/ui/documents/TermsPage';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { recordsOf } from './records';

const texts = textTable({
  refuse: ['Reject', 'ปฎิเสธ'],
  accept: ['Accept', 'ยอมรับ'],
  refused: ['Reject', 'ไม่ยอมรับ'],
  meaning: [
    'You refuse to accept NDID Terms and Conditions.\nPlease select another verification method.',
    'ท่านไม่ยอมรับในข้อตกลงและเงื่อนไขการใช้\nบริการของ NDID กรุณาเลือก\nช่องทางการเปิดบัญชีใหม่',
  ],
  confirm: ['Confirm', 'ตกลง'],
  cancel: ['Cancel', 'ยกเลิก'],
});

const screen = 'ndid terms and cons';
const records = recordsOf(screen);
/** The activity log has another sign between the page and what was tapped in its dialog. */
function recordInDialog(element: string) {
  tapEvent('tap_button', { section: 'kyc flow', screen, element, location: 'popup decline ndid terms and cons' });
  activityLog(`${screen}: ${element}`, '');
}

/** The terms of the identity network. Who refuses them proves their identity in another way. */
export default function Disclaimer({ route: { params } }: PageProps<{ backScreen: string }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const [isChecked, setChecked] = useState(false);
  const [refuses, setRefuses] = useState(false);
  useEffect(records.opened, []);

  const goBack = () => {
    records.left();
    leave({ backScreen: params?.backScreen });
  };
  const recordTick = () =>
    tapEvent('tap_input', {
      section: 'kyc flow',
      screen,
      element: 'accept terms and cons',
      type: 'checkbox',
      more: { element_status: isChecked },
    });
  const accept = () => {
    records.tapped('accept');
    dispatch(updateUserPdpa(consentRecord('identityProviders', true)));
    go('ReferenceCode', { message: '' });
  };
  const refuse = () => {
    records.tapped('reject');
    setRefuses(true);
  };
  const confirm = () => {
    recordInDialog('confirm');
    setRefuses(false);
    dispatch(updateUserPdpa(consentRecord('identityProviders', false)));
    go('VerifyMethod', { message: '' });
  };
  const cancel = () => {
    recordInDialog('cancel');
    setRefuses(false);
  };
  return (
    <>
      <TermsPage
        title={t(mapOnboarding.ndidTermsAndConditions)}
        leave={{ onPress: goBack }}
        terms={ndidTerms}
        agreement={{
          text: t(mapOnboarding.acceptTermsAndConditions),
          isChecked,
          onChange: setChecked,
          onTap: recordTick,
        }}
        accept={{ content: t(texts.accept), onPress: accept }}
        refuse={{ content: t(texts.refuse), onPress: refuse }}
      />
      <Dialog
        visible={refuses}
        title={t(texts.refused)}
        text={t(texts.meaning)}
        onClose={() => setRefuses(false)}
        actions={
          <>
            <PrimaryButton content={t(texts.confirm)} onPress={confirm} />
            <PrimaryButton content={t(texts.cancel)} kind="outline" onPress={cancel} />
          </>
        }
      />
    </>
  );
}
