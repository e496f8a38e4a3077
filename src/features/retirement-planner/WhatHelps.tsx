/*
 * Offers three ways to a better score as a row of round buttons. Two of them change the provident
 * fund and first find out whether the customer is a member; the third leads to investing and asks
 * nothing of the kind here. Each press runs as a piece of work whose state decides whether a tap
 * counts and whether a ring takes the place of the picture.
 */
import { StyleSheet, View } from 'react-native';
import contribution from '@/assets/pictures/banner-contribution';
import invest from '@/assets/pictures/banner-invest';
import plan from '@/assets/pictures/banner-plan';
import { go } from '@/navigation/go';
import { pressInvest } from '@/services/account-opening/invitation';
import { makeKnown } from '@/services/makeKnown';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppSelector, useText } from '@/store/hooks';
import { getUnitholderPVD } from '@/store/selectors';
import { AppText } from '@/ui/AppText';
import { Picture } from '@/ui/pictures/Picture';
import { useChangeGates } from '@/ui/pvd/useChangeGates';
import { Ring } from '@/ui/Ring';
import { TapArea } from '@/ui/TapArea';
import { radius, shadow, size, tone } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { plannerEvent } from './events';

const texts = textTable({
  title: ['What helps', 'ทำอะไรได้บ้าง'],
  rate: ['Increase\ncontribution rate', 'เพิ่มอัตรา\nเงินสะสม'],
  plan: ['Change\ninvestment plan', 'เปลี่ยน\nแผนการลงทุน'],
  invest: ['Invest in\nmutual funds', 'ลงทุนใน\nกองทุนรวม'],
});

/** What a banner is about, without its ground. */
const about = (banner: string) =>
  banner.replace(/viewBox="[^"]*"/, 'viewBox="208 2 128 128"').replace(/<path fill="var\(--ground[^>]*>/g, '');

/** A change of the fund is for its members: the others can register. Where nobody can say, that is told. */
async function isMember() {
  // False here means unknown, so the registration page is not opened: it is only for those who are
  // known not to be members.
  if (!(await makeKnown(getUnitholderPVD))) return false;
  // Read from the store after the wait, since a value taken at render would be from before the
  // answer came.
  const member = getUnitholderPVD(store.getState());
  if (!member) go('SNregisterPVD');
  return Boolean(member);
}

/** The three ways to a better score. */
export function WhatHelps() {
  const t = useText();
  const portfolio = useAppSelector(({ dashboardReducer: { pvd_portfolio } }) =>
    pvd_portfolio ? pvd_portfolio.api_portfolio.data : undefined,
  );
  // The gates bring a notice of their own, which has to be rendered below the row or it would not
  // be seen.
  const gates = useChangeGates(portfolio);
  // The gate starts only for a member. For anybody else the work simply ends, as isMember has
  // already led them on or told them.
  const rate = useWork(async () => {
    if (await isMember()) await gates.rate.start();
  });
  const change = useWork(async () => {
    if (await isMember()) await gates.plan.start();
  });
  // Each row holds the label, the picture, the name for the reports and the work. The name is also
  // the React key, so no two may be alike. The third row calls a hook in place, so this list has
  // to be built at every render, never under a condition.
  const ways = [
    [texts.rate, about(contribution), 'Change Contribution', rate],
    [texts.plan, about(plan), 'Change Investment Plan', change],
    [texts.invest, about(invest), 'Invest in SSF/RMF', useWork(pressInvest)],
  ] as const;
  return (
    <>
      <AppText type="l24" role="heading" style={styles.title}>
        {t(texts.title)}
      </AppText>
      <View style={styles.ways}>
        {ways.map(([label, picture, element, { start, runs, waits }]) => (
          <TapArea
            key={element}
            aria-busy={waits}
            onPress={() => {
              // Comes before the event, so that a second tap during the work is neither reported
              // nor started.
              if (runs) return;
              plannerEvent(element, 'icon');
              start();
            }}
            style={styles.way}
          >
            <View style={styles.round}>
              {waits ? <Ring size={size(32)} /> : <Picture of={picture} on="white" width={size(64)} />}
            </View>
            <AppText type="b12" style={styles.words}>
              {t(label)}
            </AppText>
          </TapArea>
        ))}
      </View>
      {gates.notice}
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: size(48), marginBottom: size(16) },
  ways: { flexDirection: 'row' },
  way: { flex: 1, alignItems: 'center', gap: size(8) },
  round: {
    width: size(88),
    height: size(88),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: tone.white,
    ...shadow.lift,
  },
  words: { textAlign: 'center' },
});
