import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { OpenAccountSteps } from '@/ui/account/OpenAccountSteps';
import { BluePage } from '@/ui/BluePage';
import { TermsButtons } from '@/ui/documents/TermsButtons';
import { size, tone } from '@/ui/theme';
import { recordsOf } from './records';

const start = { english: 'Get started', thai: 'เริ่มกรอกข้อมูล' };
const records = recordsOf('step to open account');

/** The way to an account, before its first step. */
export default function AccountOpeningIntro() {
  const t = useText();
  const leave = () => {
    records.left();
    back();
  };
  const begin = () => {
    records.tapped('filling info');
    go('WhatIsYourNationality');
  };
  return (
    <BluePage
      isForm
      title={t(mapOnboarding.reality)}
      leave={{ onPress: leave }}
      footer={<TermsButtons accept={{ content: t(start), onPress: begin }} />}
    >
      <AppText type="t18" style={styles.words}>
        {t(mapOnboarding.instruction)}
      </AppText>
      <View>
        <OpenAccountSteps />
      </View>
    </BluePage>
  );
}

const styles = StyleSheet.create({ words: { marginTop: size(8), marginBottom: size(24), color: tone.white } });
