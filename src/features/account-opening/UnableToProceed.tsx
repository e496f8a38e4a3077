import { StyleSheet } from 'react-native';
import refused from '@/assets/pictures/notice-refused';
import { go, goToTab } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { isHandedIn } from '@/services/account-opening/handedIn';
import { startAnew } from '@/services/session/session';
import { mapErrorScreens } from '@/shared/texts/errors';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { getId, isConverting } from '@/store/selectors';
import { AppText } from '@/ui/AppText';
import { CallCenterNotice } from '@/ui/CallCenterNotice';
import { NoticePage } from '@/ui/NoticePage';
import { size, tone } from '@/ui/theme';
import { chooseMethod, giveUpMethod } from './chooseMethod';
import { callCenter, contact } from './refusals';

const texts = textTable({
  sorry: ['Sorry,\nwe are unable to proceed', 'ขออภัย\nไม่สามารถดำเนินการต่อได้'],
  late: ['Sorry,\nWe are unable to proceed\nwith your application', 'ขออภัย\nไม่สามารถดำเนินการต่อไปได้'],
  notInTime: [
    'You haven’t verified your identity during\nspecified period, please try again.',
    'ท่านไม่ได้ทำการยืนยันตัวตนในช่วงเวลาที่กำหนด\nกรุณาลองใหม่อีกครั้ง',
  ],
});

/** After these errors another provider would find no more than this one. */
const sameEverywhere = ['30000', '30200', '30400', '30600', '30610', '30700', '30800', '30900', '40200'];

interface Params {
  /** "ERROR": only the call centre can help. "ndid_timeout": nobody has approved the request in time. */
  error: string;
  /** Of the application, where it goes on after the call. */
  step: string;
}

/** An application can't go on as it is. */
export default function UnableToProceed({ route: { params } }: PageProps<Params>) {
  return params?.error === 'ERROR' ? <OnlyByPhone step={params.step} /> : <NotVerified error={params?.error} />;
}

function OnlyByPhone({ step = '' }: { step?: string }) {
  const t = useText();
  const id = useAppSelector(getId);
  const converts = useAppSelector(isConverting);
  const leave = async () => {
    await storage.write(`${id}_onboarding_step`, ['3', '7'].includes(step) ? step : '1').catch(() => {});
    // Customers of the earlier systems have no home here before they have come along.
    if (converts) await startAnew();
    else goToTab('Feed');
  };
  return (
    <CallCenterNotice
      picture={refused}
      title={t(texts.sorry)}
      text={t(callCenter)}
      link={{ content: t(mapErrorScreens.errorBackToHomepage), onPress: leave }}
    />
  );
}

const failures = ['REJECTED', 'TIMEOUT', 'REQUEST_ERROR', 'IDP_OR_AS_ERROR'];

function NotVerified({ error }: { error?: string }) {
  const t = useText();
  const reason = useAppSelector(({ profileReducer }) => profileReducer.errorMessage);
  const { verificationStatus: status, finnet } = useAppSelector(({ onboardingReducer }) => onboardingReducer);
  const isLate = error === 'ndid_timeout';
  const code = reason?.slice(-6, -1) ?? '';
  // A provider that couldn't be asked has given no reason.
  const unexplained =
    (failures.includes(status) && t(mapOnboarding.errorCode40300)) ||
    (finnet === 'fail' && t(mapOnboarding.weCannotComplete));
  const explained = reason ? reason.slice(0, -8) : unexplained || undefined;

  const leave = () => {
    // Another phone may have gone another way, and handed all in.
    isHandedIn().then((isIn) => isIn || giveUpMethod());
    goToTab('Feed');
  };
  const otherBank = { content: t(mapOnboarding.SelectAnoBank), onPress: () => go('ListOfBanks') };
  const hasOthers = !isLate && reason != null && !sameEverywhere.includes(code);
  return (
    <NoticePage
      picture={refused}
      title={t(isLate ? texts.late : mapOnboarding.verySorry)}
      text={isLate ? t(texts.notInTime) : explained}
      action={{ content: t(mapOnboarding.RegisterMethod), onPress: chooseMethod }}
      second={hasOthers ? otherBank : undefined}
      link={{ content: t(mapErrorScreens.errorBackToHomepage), onPress: leave }}
    >
      <AppText type="b14" style={styles.contact}>
        {t(contact)}
      </AppText>
    </NoticePage>
  );
}

const styles = StyleSheet.create({ contact: { marginTop: size(16), color: tone.white, textAlign: 'center' } });
