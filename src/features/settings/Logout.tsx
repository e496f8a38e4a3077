import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import secure from '@/assets/pictures/notice-secure';
import { appControl } from '@/platform/appControl';
import { leavePhone } from '@/services/session/session';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { CheckButton } from '@/ui/CheckButton';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { size } from '@/ui/theme';
import { useFelt } from '@/ui/useFelt';
import { logoutMoment } from './logoutMoment';
import { logoutTexts as texts } from './texts';

const startAgain = { english: 'Back to the log-in page', thai: 'กลับไปหน้าเข้าสู่ระบบ' };

/** Takes the phone from its customer, and then starts the app anew. */
export default function Logout() {
  const t = useText();
  const language = useLanguage();
  const [now] = useState(() => new Date());
  const [isClean, setIsClean] = useState(false);
  const waits = useFelt(!isClean);
  useEffect(() => {
    leavePhone().finally(() => setIsClean(true));
  }, []);
  const { date, time } = logoutMoment(now, language);
  return (
    <Screen
      footer={
        <CheckButton
          label={t(startAgain)}
          loading={waits}
          onCheckPressed={isClean ? appControl.restart : undefined}
          style={styles.restart}
        />
      }
    >
      <AppText type="l30" role="heading">
        {t(texts[12])}
      </AppText>
      <AppText type="t16" style={styles.text}>
        {`${t(texts[13])} ${date} ${t(texts[14])} ${time}${t(texts[15])}.`}
      </AppText>
      <View style={styles.picture}>
        <Picture of={secure} on="white" width={size(160)} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: size(16) },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  restart: { alignSelf: 'flex-end' },
});
