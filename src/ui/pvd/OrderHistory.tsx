/*
 * Lists a member's orders in one area and lets them change the year. The chosen year decides both
 * the key given to `useFresh` and the years asked of `firstOrders`; the answer goes on to
 * `Orders`, which calls back for the card of each order. `Area` ties `facts` and `onOpen` to the
 * kind of order that the area holds.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { firstOrders, type PvdArea, type PvdOrders, recentYears, thisYear } from '@/services/pvd/pvdOrders';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { DropDownField } from '../DropDownField';
import { evenLines } from '../evenLines';
import type { Fact } from '../Row';
import { size, tone } from '../theme';
import { useFresh } from '../useFresh';
import { MemberPage } from './MemberPage';
import { OrderCard } from './OrderCard';
import { Orders } from './Orders';

const texts = textTable({
  year: ['Transaction Year', 'ปีที่ทำรายการ'],
  chooseYear: ['Select Transaction Year', 'เลือกปีที่ทำรายการ'],
});

interface Props<Area extends PvdArea> {
  title: TextEntry;
  area: Area;
  /** What the card of an order says below its state. */
  facts: (order: PvdOrders[Area]) => readonly Fact[];
  onOpen: (order: PvdOrders[Area]) => void;
  onLeave?: () => void;
}

/** What a member has ordered in one of the last three years. It opens on a year in which something can still wait. */
export function OrderHistory<Area extends PvdArea>({ title, area, facts, onOpen, onLeave }: Props<Area>) {
  const t = useText();
  // Worked out once, so the choices don't shift if the year turns while the page is open. In 2024
  // they are '2024', '2023' and '2022'.
  const [years] = useState(() => [0, 1, 2].map((ago) => String(thisYear() - ago)));
  // Undefined until the member picks a year; from then on that pick is shown, even before its
  // orders arrive.
  const [chosen, setChosen] = useState<string>();
  // Without a pick the key is 'recent', and the field shows the year that the answer names.
  // Picking '2023' changes the key to '2023' and asks for [2023] alone. Key and years must change
  // together, as the key is what tells the requests apart.
  const { answer, retry } = useFresh(chosen ?? 'recent', () =>
    firstOrders(area, chosen === undefined ? recentYears() : [Number(chosen)]),
  );
  // Null is passed on by itself because `answer?.orders` would turn it into undefined, and
  // `Orders` would then show waiting in place of trouble.
  return (
    <MemberPage onLeave={onLeave}>
      <AppText type="b20" role="heading" style={styles.white}>
        {evenLines(t(title))}
      </AppText>
      <View style={styles.year}>
        <AppText type="t16" style={[styles.white, styles.label]}>
          {t(texts.year)}
        </AppText>
        <View style={styles.field}>
          <DropDownField
            alone="small"
            onBlue
            required
            label={t(texts.chooseYear)}
            items={years.map((each) => ({ code: each, value: each }))}
            value={{ code: chosen ?? String(answer?.year ?? years[0]) }}
            onChange={({ value }) => setChosen(value)}
          />
        </View>
      </View>
      <Orders known={answer === null ? null : answer?.orders} retry={retry}>
        {(order) => <OrderCard order={order} facts={facts(order)} onPress={() => onOpen(order)} />}
      </Orders>
    </MemberPage>
  );
}

const styles = StyleSheet.create({
  white: { color: tone.white },
  year: { flexDirection: 'row', alignItems: 'center', gap: size(16), marginTop: size(16), marginBottom: size(24) },
  label: { flex: 1 },
  field: { width: size(112) },
});
