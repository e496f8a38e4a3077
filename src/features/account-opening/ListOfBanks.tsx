/*
 * Lists the providers that already know the customer, and lets one be chosen or the wider list be
 * opened. The list comes with the route params or, without them, from knownProviders through
 * useAnswer. Until one of the two is there a ring is shown. A fetched list that turns out empty
 * sends the customer on to ListOfIdps, while a chosen card is handled by Providers.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go, replacePage } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { knownProviders } from '@/services/account-opening/ndid';
import { activityLog, tapEvent } from '@/services/activity';
import type { IdentityProvider } from '@/services/types';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { evenLines } from '@/ui/evenLines';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Ring } from '@/ui/Ring';
import { size, tone } from '@/ui/theme';
import { useAnswer } from '@/ui/useAnswer';
import { Providers } from './Providers';
import { recordsOf } from './records';

const texts = {
  title: { english: 'Please select an identity provider', thai: 'กรุณาเลือกผู้ให้บริการ\nยืนยันตัวตน' },
  others: { english: 'Select another identity provider', thai: 'เลือกผู้ให้บริการอื่น' },
};

/**
 * Shared by the page's own records, the tap on the footer button and the cards in Providers, so
 * that their reports carry the same screen name.
 */
const screen = 'ndid enrolled bank';
const records = recordsOf(screen);

/** The providers that know the customer already. */
export default function ListOfBanks({ route: { params } }: PageProps<{ message: IdentityProvider[] }>) {
  const t = useText();
  // Stays undefined when the page is opened without params. An empty list that was handed over
  // still counts as given, because only null and undefined fall through `??`.
  const given = params?.message;
  // An application that goes on here another day brings no list. Whom nobody knows chooses among all of them.
  const { answer } = useAnswer(given ? 'given' : 'known', async () => given ?? knownProviders());
  // The handed list wins over the fetched one. Both undefined (still waiting) and null become an
  // empty list here, so this value alone cannot tell whether the answer has come.
  const providers = given ?? answer ?? [];
  const { key } = useRoute();
  // True only for a fetched list with no entries. With undefined or null, `answer?.length` is
  // undefined and not 0, so neither waiting nor a null answer moves the customer on.
  const isUnknown = !given && answer?.length === 0;
  // Navigation has to wait for an effect, since it must not happen while rendering. The key names
  // this very page as the one to replace, so going back from ListOfIdps does not land on an empty
  // list that would send the customer forward again.
  useEffect(() => {
    if (isUnknown) replacePage(key, 'ListOfIdps', { message: [] });
  }, [isUnknown, key]);
  useEffect(records.opened, []);

  const leave = () => {
    records.left();
    back();
  };
  // The providers shown here travel along, and ListOfIdps leaves them out by id. With banks 1 and
  // 2 on this page, the next one starts from the full list without 1 and 2.
  const showOthers = () => {
    tapEvent('tap_button', { section: 'kyc flow', screen, element: 'choose others bank' });
    activityLog('ndid display all idps : choose others bank', '');
    go('ListOfIdps', { message: providers });
  };
  return (
    <BluePage
      isForm
      isLarge
      title={t(texts.title)}
      leave={{ onPress: leave }}
      footer={
        <View style={styles.foot}>
          <AppText type="t14" style={[styles.words, styles.middle]}>
            {t(mapOnboarding.NdidSelectIpdByCustomerText3)}
          </AppText>
          <PrimaryButton content={t(texts.others)} onPress={showOthers} />
        </View>
      }
    >
      <AppText type="b16" role="heading" style={[styles.words, styles.heading]}>
        {evenLines(t(mapOnboarding.NdidSelectIpdByCustomerText1))}
      </AppText>
      <AppText type="t14" style={styles.words}>
        {evenLines(t(mapOnboarding.NdidSelectIpdByCustomerText2))}
      </AppText>
      {given || answer !== undefined ? (
        <Providers providers={providers} screen={screen} bypassIdentityCheck={false} />
      ) : (
        <View style={styles.waits}>
          <Ring size={size(48)} />
        </View>
      )}
    </BluePage>
  );
}

const styles = StyleSheet.create({
  words: { color: tone.white },
  heading: { marginTop: size(24), marginBottom: size(8) },
  waits: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  foot: { gap: size(16) },
  middle: { textAlign: 'center' },
});
