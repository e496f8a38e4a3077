import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import growth from '@/assets/pictures/growth';
import { back, go } from '@/navigation/go';
import { activityLog, recordScreen, tapEvent } from '@/services/activity';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppSelector, useText } from '@/store/hooks';
import { SecurityLine } from '@/ui/account/SecurityLine';
import { BluePage } from '@/ui/BluePage';
import { Actions } from '@/ui/NoticePage';
import { Picture } from '@/ui/pictures/Picture';
import { heightPercentageToDP, size } from '@/ui/theme';

const screen = 'convert greeting';

/** Greets a customer of the earlier systems before the terms. */
export default function ConvertGreetingScreen() {
  const t = useText();
  const section = useAppSelector(({ auth }) => (auth.convertedCustomer ? 'pvd convert flow' : 'convert flow'));
  useEffect(() => recordScreen(section, screen), [section]);
  const record = (element: string, type: string) => {
    tapEvent('tap_button', { section, screen, element, type });
    activityLog(`${screen} : ${element}`, '');
  };
  const learnMore = () => {
    record('learn more', 'text');
    go('Detail_soft_register_01');
  };
  const next = () => {
    record('next', 'primary btn');
    go('Disclaimer');
  };
  return (
    <BluePage
      isForm
      isLarge
      title={t(mapOnboarding.introTitle)}
      leave={{ onPress: back }}
      footer={<Actions onBlue action={{ content: t(mapOnboarding.next), onPress: next }} />}
    >
      <View style={styles.picture}>
        <Picture of={growth} on="blue" width={Math.min(size(240), heightPercentageToDP(28))} />
      </View>
      <SecurityLine icon="shield-tick" onLearnMore={learnMore} />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', marginTop: size(24) },
});
