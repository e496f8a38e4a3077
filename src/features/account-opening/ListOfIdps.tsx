/*
 * Offers the providers that accept a customer they have not met, without those listed on the page
 * before. The full list is fetched through useAnswer, filtered during rendering and handed to
 * Providers with bypassIdentityCheck set. While the answer is undefined a ring is shown; a null or
 * empty answer replaces the page with the error page.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { pop, replacePage } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { allProviders } from '@/services/account-opening/ndid';
import type { IdentityProvider } from '@/services/types';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { evenLines } from '@/ui/evenLines';
import { Ring } from '@/ui/Ring';
import { size, tone } from '@/ui/theme';
import { useAnswer } from '@/ui/useAnswer';
import { Providers } from './Providers';
import { recordsOf } from './records';

const screen = 'ndid select a bank';
const records = recordsOf(screen);

/** Every provider that takes a customer whom it has not seen before, but for those on the page before. */
export default function ListOfIdps({ route: { params } }: PageProps<{ message: IdentityProvider[] }>) {
  const t = useText();
  const { key } = useRoute();
  const { answer } = useAnswer('providers', allProviders);
  useEffect(records.opened, []);
  // Judged on the whole answer, before the filter below takes providers out. Undefined means still
  // waiting and gives false, so the error page cannot appear too early.
  const isMissing = answer === null || answer?.length === 0;
  useEffect(() => {
    if (isMissing) replacePage(key, 'NDID_Error_Message_All', { message: 'IDP_NOT_FOUND' });
  }, [isMissing, key]);

  // Without params nothing is left out, just as with the empty list that MobileBanking and
  // ListOfBanks send when nobody knows the customer.
  const known = params?.message ?? [];
  // Keeps a provider if its flag is exactly true and its id is not among the known ones. With A
  // and B flagged, C without the flag and A known, only B remains. For a null or undefined answer
  // the result is undefined, which keeps the ring in place.
  const others = answer?.filter(
    ({ id, onTheFlySupport }) => onTheFlySupport === true && known.every((provider) => provider.id !== id),
  );
  const leave = () => {
    records.left();
    pop();
  };
  return (
    <BluePage isForm isLarge title={t(mapOnboarding.listOfBanks)} leave={{ onPress: leave }}>
      <AppText type="t14" style={styles.words}>
        {evenLines(t(mapOnboarding.NdidSelectIpdByCustomerText4))}
      </AppText>
      {others ? (
        <Providers providers={others} screen={screen} bypassIdentityCheck />
      ) : (
        <View style={styles.waits}>
          <Ring size={size(48)} />
        </View>
      )}
    </BluePage>
  );
}

const styles = StyleSheet.create({
  words: { marginTop: size(24), color: tone.white },
  waits: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
