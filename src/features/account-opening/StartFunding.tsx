/*
 * Shows the steps of opening an account after the application was submitted, and leads the
 * customer to the Feed tab. The sign-up is recorded when the page mounts, under a method name that
 * comes from the stored channel. The footer button and the way back share one exit, finish, which
 * confirms the privacy notice and then goes home. A foreigner gets the dialog about the office
 * visit first, and closing it is what takes them home.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goToTab } from '@/navigation/go';
import { useWayBack } from '@/navigation/wayBack';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { recordScreen, recordTap } from '@/services/activity';
import { confirmPrivacyNotice } from '@/services/consents';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { OfficeAddress } from '@/ui/account/OfficeVisit';
import { OpenAccountSteps } from '@/ui/account/OpenAccountSteps';
import { BluePage } from '@/ui/BluePage';
import { Dialog } from '@/ui/Dialog';
import { TermsButtons } from '@/ui/documents/TermsButtons';
import { useIsForeigner } from '@/ui/kyc/useIsForeigner';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  home: ['Back to home', 'กลับสู่หน้าแรก'],
  comeToUs: [
    'Please come to the Varnel Asset Management office in Bangkok and show the original passport to Client Service Department before getting an approval of account opening.',
    'กรุณามาที่สำนักงานวาร์\u2060เนลในกรุงเทพ ฯ และแสดงหนังสือเดินทางตัวจริงต่อฝ่าย บริการลูกค้าก่อนที่จะได้รับการอนุมัติ การเปิดบัญชี',
  ],
  close: ['Close', 'ปิด'],
});

const section = 'kyc flow';
/**
 * Read from storage at each call, so it gives a promise. VerifyMethod writes 'NDID' under this key
 * when the customer chooses a provider.
 */
const channel = () => storage.read('Account_Opening_Channel');

async function recordSignUp() {
  // Only the exact value '7-11' counts as the shop. 'NDID', or nothing stored, gives 'ndid', and
  // the screen is then recorded as 'ndid done submit application'.
  const method = (await channel()) === '7-11' ? 'seven eleven' : 'ndid';
  analytics.sale('sign_up', { method });
  recordScreen(section, `${method} done submit application`);
  analytics.attribution('af_complete_registration', { af_registration_method: method });
}
/**
 * The screen name is built with the same words as in recordSignUp, so that the tap falls on the
 * screen recorded there. Change both together.
 */
async function recordLeaving() {
  const method = (await channel()) === 'NDID' ? 'ndid' : 'seven eleven';
  recordTap({ section, screen: `${method} done submit application`, element: 'back to feed' });
}

/** A foreigner still has to come in person. */
export function OfficeVisitModal({ visible, cancelPressed }: { visible: boolean; cancelPressed: () => void }) {
  const t = useText();
  return (
    <Dialog
      visible={visible}
      title={t(mapOnboarding.verifyYourDocument)}
      text={t(texts.comeToUs)}
      onClose={cancelPressed}
      actions={<PrimaryButton content={t(texts.close)} onPress={cancelPressed} />}
    >
      <OfficeAddress color={tone.ink} />
    </Dialog>
  );
}

/** The application is in. */
export default function StartFunding() {
  const t = useText();
  const isForeign = useIsForeigner();
  // Turned on by finish for a foreigner. Nothing turns it off again: closing the dialog goes home
  // instead.
  const [visits, setVisits] = useState(false);
  // The empty list makes this run on mount and not at later renders. `void` drops the promise,
  // because React takes whatever an effect returns for its cleanup.
  useEffect(() => void recordSignUp(), []);

  const home = () => goToTab('Feed');
  // Neither the record nor the confirmation is awaited, so a slow answer doesn't hold the customer
  // on this page.
  const finish = () => {
    if (config.FIREBASE_ANALYTIC_EVENT === 'true') recordLeaving();
    confirmPrivacyNotice();
    if (isForeign) setVisits(true);
    else home();
  };
  useWayBack(finish);
  return (
    <BluePage
      isForm
      title={t(mapOnboarding.requestForAccount).trim()}
      footer={<TermsButtons accept={{ content: t(texts.home), onPress: finish }} />}
    >
      <AppText type="t18" style={styles.words}>
        {t(mapOnboarding.instruction)}
      </AppText>
      <View>
        <OpenAccountSteps active={2} foreigner={isForeign} />
      </View>
      <OfficeVisitModal visible={visits} cancelPressed={home} />
    </BluePage>
  );
}

const styles = StyleSheet.create({ words: { marginTop: size(8), marginBottom: size(24), color: tone.white } });
