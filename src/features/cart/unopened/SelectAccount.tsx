/*
 * Lets the customer pick one of the accounts handed over by the route, then leads on to
 * SpecifyAmount with the fund. The choice is kept as a position in the list, and the button stays
 * disabled until there is one. Before going on, the risk level has to be made known.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { makeKnown } from '@/services/makeKnown';
import type { Fund } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { getRiskLevel, getUnitholderId } from '@/store/selectors';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Screen } from '@/ui/Screen';
import { TapCard } from '@/ui/TapCard';
import { radius, shadow, size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Select unitholder', 'เลือกบัญชีกองทุน'],
  ask: ['Select unitholder you want\nto make a transaction', 'เลือกบัญชีกองทุนที่ต้องการซื้อ'],
  account: ['Mutual Fund Account', 'บัญชีกองทุนรวม'],
  number: ['Unitholder Number: ', 'เลขที่ผู้ถือหน่วยลงทุน : '],
  ok: ['Ok', 'ตกลง'],
});

/**
 * An account may come without its number; the list then shows the unitholder number from the store
 * instead.
 */
interface Params {
  unitholderAll: { UnitholderId?: string }[];
  fund: Fund;
}

/** For which of several accounts a fund is bought. */
export default function SelectAccount({ route: { params } }: PageProps<Params>) {
  const t = useText();
  const unitholder = useAppSelector(getUnitholderId);
  // State without a setter freezes the list at the first render, so `chosen` keeps pointing at the
  // same account even if the route's parameters change. Without parameters the list is empty.
  const [accounts] = useState(params?.unitholderAll ?? []);
  // Undefined until the first tap. The first account has index 0, so this must be compared with
  // undefined and not tested for truth.
  const [chosen, choose] = useState<number>();
  const goOn = async () => {
    // If the level can't be made known, the customer stays here with the choice intact.
    if (!(await makeKnown(getRiskLevel))) return;
    // The button is disabled without a choice, so the 0 is just a fallback for the types.
    // 'select_account' makes SpecifyAmount treat the purchase as not coming from the portfolio,
    // and a missing fund ends there in its error page.
    go('SpecifyAmount', {
      fund: params?.fund,
      items: accounts[chosen ?? 0],
      unitholder,
      screen: 'select_account',
    });
  };
  return (
    <Screen
      ground="blue"
      header={<Header stepBarEnabled={false} headerTitle={t(texts.title)} onLeftPress={back} />}
      footer={<PrimaryButton content={t(texts.ok)} disabled={chosen === undefined} onPress={goOn} />}
    >
      <AppText type="b18" role="heading" style={styles.ask}>
        {t(texts.ask)}
      </AppText>
      <View role="radiogroup" aria-label={t(texts.title)} style={styles.accounts}>
        {accounts.map(({ UnitholderId = unitholder }, index) => {
          // Compared by position, not by number: accounts without a number would otherwise all
          // look chosen at once.
          const isChosen = index === chosen;
          const color = isChosen ? tone.white : tone.press;
          return (
            <TapCard
              // biome-ignore lint/suspicious/noArrayIndexKey: the list doesn't change while it shows
              key={index}
              role="radio"
              aria-checked={isChosen}
              often
              height={size(84)}
              borderRadius={radius.field}
              backgroundColor={isChosen ? tone.deep : tone.white}
              onPress={() => choose(index)}
              style={styles.card}
            >
              <View style={styles.dot}>{isChosen && <View style={styles.chosen} />}</View>
              <View>
                <AppText type="b16" style={{ color }}>
                  {t(texts.account)}
                </AppText>
                <AppText type="t14" style={{ color }}>
                  {t(texts.number) + (UnitholderId ?? '')}
                </AppText>
              </View>
            </TapCard>
          );
        })}
      </View>
    </Screen>
  );
}

/**
 * Radii of half the side make circles: 12 for the 24 wide ring, 5 for the 10 wide dot. Centred,
 * the dot leaves 7 on each side.
 */
const styles = StyleSheet.create({
  ask: { marginBottom: size(24), color: tone.white },
  accounts: { gap: size(18) },
  card: { flexDirection: 'row', alignItems: 'center', gap: size(16), paddingHorizontal: size(16) },
  dot: {
    width: size(24),
    height: size(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(12),
    backgroundColor: tone.white,
    ...shadow.knob,
  },
  chosen: { width: size(10), height: size(10), borderRadius: size(5), backgroundColor: tone.blue },
});
