import { StyleSheet, View } from 'react-native';
import assessment from '@/assets/pictures/notice-assessment';
import { go } from '@/navigation/go';
import { tapEvent } from '@/services/activity';
import { promptTexts as texts } from '@/shared/texts/prompt';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { StateNotice } from '@/ui/StateNotice';
import { size, widthPercentageToDP } from '@/ui/theme';

/** Stands in place of the fund list for who has neither a risk level nor an account. */
export function StartRiskBanner() {
  const t = useText();
  const isMember = useAppSelector((state) => Boolean(state.auth.unitholderPVD));
  const start = () => {
    const element = 'start risk assetment';
    tapEvent('tap_button', { section: 'fund section', screen: 'fund listing', element, type: 'text' });
    go('Questions', { currentQuestion: 1 });
  };
  const second = isMember
    ? { text: texts[24], button: texts[25], onPress: () => go('Portfolio') }
    : { text: texts[15], button: texts[16], onPress: () => go('NewRiskAssessment', { currentQuestion: 1 }) };
  return (
    <View style={styles.banner}>
      <StateNotice
        picture={<Picture of={assessment} on="white" width={size(120)} />}
        title={t(texts[12])}
        text={t(texts[13])}
        action={<PrimaryButton content={t(texts[14])} onPress={start} style={styles.button} />}
      />
      <AppText type="t14">{t(second.text)}</AppText>
      <PrimaryButton content={t(second.button)} onPress={second.onPress} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: size(16), paddingBottom: size(24) },
  button: { width: widthPercentageToDP(87) },
});
