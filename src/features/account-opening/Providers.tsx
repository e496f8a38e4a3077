/*
 * Renders a card for each provider and carries out the choice for both ListOfBanks and ListOfIdps.
 * A tap is reported under the caller's screen name, the provider goes into the store, and
 * ConfirmAccountOpening opens. The caller's bypassIdentityCheck is passed through unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { tapEvent } from '@/services/activity';
import type { IdentityProvider } from '@/services/types';
import { useAppDispatch } from '@/store/hooks';
import { selectBank } from '@/store/slices/onboarding';
import { ProviderCard } from '@/ui/bank/ProviderCard';
import { size } from '@/ui/theme';

/** How the reports name the providers that they tell apart. */
const elements: Readonly<Record<string, string>> = {
  'VUD Bank': 'vud bank',
  KBANK: 'kbank',
  'Torvik Bank': 'torvik bank',
  'Bangkok Bank': 'bangkok Bank',
  'Kiatnakin Phatra Bank': 'kiatnakin phatra bank',
  'Bank of Ayudhya Public Company Limited': 'bank of ayudhya',
  'Government Housing Bank': 'government housing bank',
};

interface Props {
  /**
   * The order is kept as given, and the ids must be unique, since they serve as React keys.
   */
  providers: readonly IdentityProvider[];
  /** Of the page, for the reports. */
  screen: string;
  /** They need not have seen the customer before. */
  bypassIdentityCheck: boolean;
}

export function Providers({ providers, screen, bypassIdentityCheck }: Props) {
  const dispatch = useAppDispatch();
  const choose = (provider: IdentityProvider) => {
    // Looked up by the exact display name: "KBANK" gives "kbank". A name that is not in the table
    // gives undefined, so that tap goes unreported, but the provider is chosen all the same.
    const element = elements[provider.displayName];
    if (element) tapEvent('tap_button', { section: 'kyc flow', screen, element });
    // Comes before the navigation, so that the choice is already in the store when the next page
    // opens.
    dispatch(selectBank(provider));
    go('ConfirmAccountOpening', { bypassIdentityCheck });
  };
  return (
    <View style={styles.list}>
      {providers.map((provider) => (
        <ProviderCard key={provider.id} provider={provider} onPress={() => choose(provider)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: size(8), marginVertical: size(24) } });
