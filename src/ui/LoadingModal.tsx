import { StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { Logo } from './pictures/Logo';
import { GradientBackground } from './Screen';
import onboardingStyles from './styles/onboardingStyles';
import { moderateScale } from './theme';

const wait = {
  thai: 'กรุณารอสักครู่\nระบบกำลังทำรายการ',
  english: 'Please wait a moment.\nWe are processing your details...',
};

/** A page that stands in another one's place while that waits. */
export function LoadingModal() {
  const t = useText();
  return (
    <GradientBackground>
      <View style={[onboardingStyles.container, styles.middle]}>
        <View style={styles.logo}>
          <Logo on="blue" spinning size={moderateScale(145)} />
        </View>
        <AppText role="status" style={[onboardingStyles.titleHeaderContainer, styles.text]}>
          {t(wait)}
        </AppText>
      </View>
    </GradientBackground>
  );
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center' },
  logo: { height: moderateScale(180), marginTop: moderateScale(187), justifyContent: 'flex-end' },
  text: { marginTop: moderateScale(55), textAlign: 'center' },
});
