/*
 * Shows a dialog in which the amount of one fund can be typed anew, and hands a fitting amount to
 * the caller before it closes. The text and its checks live in `useAmountEntry`; `Card` joins them
 * to the field and the button. Leaving the field and pressing the button both end in `confirm`, so
 * `store` in the outer component lets just the first of them through.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import type { CartItem } from '@/store/slices/dashboard';
import { AmountField } from '../AmountField';
import { AppText } from '../AppText';
import { DialogLayer } from '../Dialog';
import { FundSummary } from '../fund/FundSummary';
import { Icon } from '../Icon';
import { PrimaryButton } from '../PrimaryButton';
import { TapArea } from '../TapArea';
import { radius, shadow, size, tone } from '../theme';
import { useAmountEntry } from './useAmountEntry';

const texts = textTable({
  title: ['Edit amount', 'แก้ไขจำนวนเงิน'],
  close: ['Close', 'ปิด'],
  priceOf: ['As of', 'ราคา ณ'],
  ask: ['Enter your purchase amount', 'ระบุจำนวนเงินที่ต้องการซื้อ'],
  amount: ['Amount', 'จำนวน'],
  thb: ['THB', 'บาท'],
  ok: ['Ok', 'ตกลง'],
});

interface Props {
  visible: boolean;
  fund: CartItem;
  onChange: (amount: number) => void;
  onClose: () => void;
}

/** Changes the amount of a fund in the cart. Leaving the field stores an amount that the fund takes, as its button does. */
export const AmountEditor = ({ visible, fund, onChange, onClose }: Props) => {
  const t = useText();
  // The field also loses the focus as the dialog goes, which stores nothing.
  const isOpen = useRef(visible);
  // Set on each render, so that the ref follows `visible` and a later opening can store again.
  isOpen.current = visible;
  const store = (amount: number) => {
    if (!isOpen.current) return;
    // Cleared before the callbacks run: the blur and the press of the button can both arrive
    // before the next render, and the second must not call `onChange` again.
    isOpen.current = false;
    onChange(amount);
    onClose();
  };
  return (
    <DialogLayer visible={visible} label={t(texts.title)} onClose={onClose}>
      <Card fund={fund} onChange={store} onClose={onClose} />
    </DialogLayer>
  );
};

function Card({ fund, onChange, onClose }: Omit<Props, 'visible'>) {
  const t = useText();
  // The field begins with two decimals: 1000 is shown as 1000.00. This is just the first value of
  // a state, so a later change of `fund.amount` doesn't replace what is being typed.
  const { text, amount, fits, wrong, note, type, settle } = useAmountEntry(fund, fund.amount.toFixed(2));
  // With a minimum of 500, an amount of 750 is stored at once, while 200 makes `settle` write the
  // minimum into the field and leaves the dialog open. Only a blur gets as far as `settle`, as the
  // button is disabled until the amount fits.
  const confirm = () => (fits ? onChange(amount) : settle());
  // In a browser the close icon takes the focus before it is pressed.
  const closing = useRef(false);
  // Returns a handler. Focus clears the mark again, so a press on the cross that was begun but not
  // finished doesn't keep the next blur from storing.
  const setClosing = (value: boolean) => () => {
    closing.current = value;
  };
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <AppText type="l24" role="heading" style={styles.title}>
          {t(texts.title)}
        </AppText>
        <View onPointerDown={setClosing(true)} style={styles.edge}>
          <TapArea label={t(texts.close)} hitSlop={size(12)} onPress={onClose}>
            <Icon name="x" size={size(24)} />
          </TapArea>
        </View>
      </View>
      <ScrollView style={styles.words} bounces={false} keyboardShouldPersistTaps="handled">
        <FundSummary fund={fund} dateWords={texts.priceOf} />
        <View style={styles.rule} />
        <AppText type="b14" style={styles.ask}>
          {t(texts.ask)}
        </AppText>
        <AmountField
          label={t(texts.amount)}
          unit={t(texts.thb)}
          note={note}
          value={text}
          wrong={wrong}
          onChangeText={type}
          onFocus={setClosing(false)}
          onBlur={() => closing.current || confirm()}
        />
      </ScrollView>
      <PrimaryButton content={t(texts.ok)} disabled={!fits} onPress={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    gap: size(24),
    padding: size(24),
    borderRadius: radius.sheet,
    backgroundColor: tone.white,
    ...shadow.over,
  },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: size(-8) },
  title: { flex: 1 },
  /** The line of the icon, not its box, ends at the column. */
  edge: { marginRight: size(-4) },
  words: { flexGrow: 0 },
  rule: { height: 1, marginVertical: size(24), backgroundColor: tone.line },
  ask: { marginBottom: size(8) },
});
