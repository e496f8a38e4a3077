import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import refused from '@/assets/pictures/notice-refused';
import verified from '@/assets/pictures/notice-verified';
import { goToTab, replacePage } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { activityLog, tapEvent } from '@/services/activity';
import { enterFund, type Membership } from '@/services/pvd/joining';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useText } from '@/store/hooks';
import { getMemberCode, getRiskLevel } from '@/store/selectors';
import { setPvdOnboarding } from '@/store/slices/session';
import { CallCenterNotice } from '@/ui/CallCenterNotice';
import { NoticePage } from '@/ui/NoticePage';
import { useWork } from '@/ui/useWork';

const texts = textTable({
  title: ['Congratulations on your\nnew account opening', 'ยินดีด้วย!\nท่านได้ยืนยันตัวตน\nสำเร็จแล้ว'],
  text: ['Please proceed to complete your\nrisk assessment.', 'กรุณากดตกลงเพื่อไปขั้นตอนต่อไป'],
  ok: ['Ok', 'ตกลง'],
  failed: ['Unable to proceed', 'ขออภัย\nท่านยืนยันตัวตนไม่สำเร็จ'],
  call: [
    'If you have any questions or\nconcerns, please contact Call Center\nMonday - Friday  8:30 - 17:00 \nTel. ',
    'หากมีข้อสงสัยหรือต้องการ\nสอบถามรายละเอียดเพิ่มเติม\nกรุณาติดต่อฝ่ายบริการลูกค้า\nจันทร์ - ศุกร์  8:30 - 17:00\nโทร ',
  ],
  home: ['Back to home', 'กลับไปหน้าแรก'],
});

const page = { section: 'new to pvd flow', screen: 'new to pvd success' };

interface Params extends Membership {
  /** Whether the customer has mutual funds as well. */
  message: string;
  selectPage: { successPage: boolean; loadingPost: boolean };
}

/** How the registration with the provident fund has ended. */
export default function PVDOnboardingComplete({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  useEffect(() => {
    analytics.screenView(page.section, page.screen);
    analytics.tagScreenName('convert no info enter mobile number');
    activityLog(page.screen, page.section);
    activityLog('MF_account_opening_verify_identity_congratulation', '');
    storage.remove('isConvertCustomerFlow');
  }, []);
  if (params.selectPage?.successPage === true) return <Welcome {...params} />;
  return (
    <CallCenterNotice
      picture={refused}
      title={t(texts.failed)}
      text={t(texts.call) + config.CALL_CENTER}
      link={{ content: t(texts.home), onPress: () => goToTab() }}
    />
  );
}

/** The fund opens to its new member while this is read. */
function Welcome({ message, RefresultValue, memberId = '' }: Partial<Params>) {
  const t = useText();
  const { key } = useRoute();
  const entering = useRef<ReturnType<typeof enterFund>>(undefined);
  useEffect(() => {
    entering.current ??= enterFund({ RefresultValue, memberId });
  }, [RefresultValue, memberId]);
  const isNew = message === 'Confirm-pvdOnboarding-next';
  const hasFunds = message === 'Confirm-pvdOnboarding-next_with_mf';

  const { start, waits } = useWork(async () => {
    const isHere = noteHere();
    tapEvent('tap_button', { ...page, element: 'accept', type: 'icon' });
    if (!isNew && !hasFunds) return goToTab();
    const dataRiskPvd = await entering.current;
    if (!isHere()) return;
    store.dispatch(setPvdOnboarding(true));
    const state = store.getState();
    const riskLevel = getRiskLevel(state) ?? undefined;
    const given = {
      riskLevel,
      riskLevel2: riskLevel,
      resultValue: RefresultValue,
      memberId,
      message: 'Confirm-pvdOnboarding-next_with_mf',
      screen: 'setting',
    };
    if (hasFunds) replacePage(key, 'RiskResultPVDwithMF', given);
    else {
      const unitholderNo = getMemberCode(state) ?? '';
      replacePage(key, 'RiskResultPVDwithNewPVDMF', { ...given, unitholderNo, dataRiskPvd });
    }
  });
  return (
    <NoticePage
      picture={verified}
      title={t(texts.title)}
      text={isNew || hasFunds ? t(texts.text) : undefined}
      action={{ content: t(texts.ok), busy: waits, onPress: start }}
    />
  );
}
