import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import leaving from '@/assets/pictures/notice-question';
import { reset } from '@/navigation/go';
import { activityLog, recordScreen } from '@/services/activity';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getId } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Row } from '@/ui/Row';
import { Sheet } from '@/ui/Sheet';
import { StateNotice } from '@/ui/StateNotice';
import { size } from '@/ui/theme';
import { settingsMenuTexts as texts } from './texts';

const warning = { english: 'Warning', thai: 'คำเตือน' };
const unfinished = { english: 'Please, finish onboarding flow', thai: 'กรุณาดำเนินการให้จบขั้นตอน' };

/** Leads out of the app, after a question. */
export function LogoutRow() {
  const t = useText();
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(getId) !== '';
  const [asks, setAsks] = useState(false);
  const close = () => setAsks(false);

  // The page is there before it is needed: a log-out must work without a connection, too.
  useEffect(() => void import('./Logout').catch(() => {}), []);

  function confirm() {
    activityLog('logout: Logout', '');
    recordScreen('logout flow', 'logout');
    close();
    // Nothing of the customer's pages stays open behind the log-out.
    if (isSignedIn) reset('Logout');
    else dispatch(showAlert({ type: 'warn', title: t(warning), message: t(unfinished) }));
  }

  return (
    <>
      <Row
        onBlue
        last
        icon="leave"
        title={t(texts[5])}
        color={isSignedIn ? undefined : '#ccc'}
        end={false}
        onPress={() => setAsks(true)}
      />
      <Sheet visible={asks} onClose={close} label={t(texts[5])}>
        <StateNotice
          picture={<Picture of={leaving} on="white" width={size(120)} />}
          title={t(texts[5])}
          text={t(texts[12])}
        />
        <View style={styles.answers}>
          <PrimaryButton content={t(texts[13])} onPress={confirm} />
          <PrimaryButton kind="outline" content={t(texts[14])} onPress={close} style={styles.cancel} />
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  answers: { gap: size(16) },
  cancel: { borderColor: '#AFAFAF' },
});
