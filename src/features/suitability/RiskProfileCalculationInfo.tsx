/*
 * Puts the shared explanation of the risk level on a page of its own, below a header with a
 * picture and a back button. The header carries the title, so the content is told to leave out its
 * own.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { mapRiskProfileCalculate as texts } from '@/shared/texts/risk';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { BackButton } from '@/ui/LeaveButton';
import { HeaderPicture } from '@/ui/pictures/HeaderPicture';
import { Screen } from '@/ui/Screen';
import { Styles } from '@/ui/suitability/suitabilityStyles';
import { size, tone } from '@/ui/theme';
import { RiskProfileCalculationContent } from './RiskProfileCalculationContent';

function RiskProfileCalculationHeader() {
  const t = useText();
  const { top } = useSafeAreaInsets();
  // The negative margin moves the header up by the top inset, and height and padding grow by the
  // same amount. With an inset of 47 the box starts 47 higher and is 47 + size(203) tall, while
  // its contents still begin size(24) below the inset.
  return (
    <View style={[styles.header, { marginTop: -top, height: top + size(203), paddingTop: top + size(24) }]}>
      <HeaderPicture />
      <View style={styles.back}>
        <BackButton />
      </View>
      <AppText type="b24" role="heading" style={styles.title}>
        {t(texts.customerRiskProfile)}
      </AppText>
    </View>
  );
}

/** The explanation of the risk level on a page of its own. */
export default function RiskProfileCalculationInfo() {
  return (
    <Screen header={<RiskProfileCalculationHeader />} style={Styles.mainContainer}>
      <RiskProfileCalculationContent titled={false} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  /** Its picture reaches up to the edge of the screen. */
  header: {
    justifyContent: 'space-between',
    paddingHorizontal: '8%',
    paddingBottom: size(24),
    overflow: 'hidden',
  },
  back: { height: size(48) },
  title: { color: tone.white },
});
