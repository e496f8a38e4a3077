import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { mapPayment } from '@/shared/texts/payment';
import { useAppSelector, useText } from '@/store/hooks';
import { getName } from '@/store/selectors';
import { AppText } from '@/ui/AppText';
import { OpenAccountSteps } from '@/ui/account/OpenAccountSteps';
import { Header } from '@/ui/Header';
import { NextButton } from '@/ui/NextButton';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

/** The account is open: only the payment of the first funds is left. */
export default function StartInvestment() {
  const t = useText();
  const name = useAppSelector(getName);
  return (
    <Screen ground="blue" header={<Header stepBarLength={2} onRightPress={() => go('Settings')} />}>
      <AppText type="l30" role="heading" style={styles.title}>
        {`${name}${t(mapPayment.payment_LetsStartFund)} `}
      </AppText>
      <OpenAccountSteps active={3} />
      <View style={styles.next}>
        <NextButton whiteButton checkIconSize={size(30)} onCheckPressed={() => go('ConfirmSubscription')} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: size(32), color: tone.white },
  next: { marginTop: size(24) },
});
