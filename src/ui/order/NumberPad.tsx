import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatMoney } from '@/shared/formats';
import { fieldTexts } from '@/shared/texts/fields';
import { mapRedeem } from '@/shared/texts/orders';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { TapArea } from '../TapArea';
import { heightPercentageToDP, KeypadInvalidColorGradient, size, tone } from '../theme';
import { useSpoken } from '../useSpoken';

interface Props {
  title?: string;
  /** The word for what is counted: baht or units. */
  denomination?: string;
  /** Counts units, with four decimals. */
  isInUnits?: boolean;
  /** Begins with this amount, written with all its decimals; another one takes the place of what was typed. */
  initAmount?: string;
  /** Typing never leads above it. */
  inputCap?: number;
  /** Above it the head turns red. 0: there is no such amount. */
  maxValue?: number;
  /** The arrow, with the amount as "1234.50". */
  onPress?: (amount: string) => void;
}

const keys = ['1', '2', '3', '4', '5', '6', '7', '8', '9', 'back', '0', 'erase'] as const;
type Key = (typeof keys)[number];

const digitsOf = (amount = '') => amount.replace(/\D/g, '') || '0';

/** Enters an amount from its smallest part up: 1, 2, 5 is 1.25. */
export function NumberPad(props: Props) {
  const { title = '', denomination = '', isInUnits, initAmount, inputCap, maxValue = 0, onPress } = props;
  const t = useText();
  const language = useLanguage();
  const [begun, setBegun] = useState(initAmount);
  const [entry, setEntry] = useState(digitsOf(initAmount));
  if (begun !== initAmount) {
    setBegun(initAmount);
    if (initAmount) setEntry(digitsOf(initAmount));
  }

  const decimals = isInUnits ? 4 : 2;
  const amountOf = (digits: string) => Number(digits) / 10 ** decimals;
  const press = (key: Key) => {
    let next = entry;
    if (key === 'back') return;
    if (key === 'erase') next = entry.slice(0, -1) || '0';
    else if (entry === '0') next = key;
    else if (inputCap ? amountOf(entry + key) <= inputCap : entry.length <= 6 + decimals) next = entry + key;
    setEntry(next);
  };

  const isInvalid = maxValue !== 0 && amountOf(entry) > maxValue;
  const color = isInvalid ? 'rgba(255,255,255,0.3)' : tone.ink;
  const unit = (
    <AppText type="t16" style={{ color }}>
      {denomination}
    </AppText>
  );
  const unitFirst = language === 'english' && !isInUnits;
  const empty = entry === '0';
  const amount = formatMoney(amountOf(entry), decimals);
  const warning = isInvalid ? t(mapRedeem.redeem_insufficientFunds) : '';
  const isTyped = entry !== digitsOf(initAmount);
  useSpoken(isTyped ? `${amount} ${denomination} ${warning}` : undefined);
  return (
    <View style={styles.pad}>
      <View style={[styles.head, isInvalid && styles.invalid]}>
        <AppText type="b14" numberOfLines={2} style={[styles.title, { color }]}>
          {title}
        </AppText>
        <AppText type="l30" aria-live="polite" style={[styles.value, { color }]}>
          {unitFirst && unit}
          {unitFirst && ' '}
          {amount}
          {!unitFirst && ' '}
          {!unitFirst && unit}
        </AppText>
        {warning && (
          <AppText type="b14" role="alert" style={styles.warning}>
            {warning}
          </AppText>
        )}
        <TapArea
          label={t(fieldTexts.next)}
          disabled={empty}
          hitSlop={size(12)}
          onPress={() => onPress?.(amountOf(entry).toFixed(decimals))}
          style={[styles.arrow, empty && styles.faded]}
        >
          <Icon name="arrow" size={size(32)} color={color} />
        </TapArea>
      </View>
      <View style={styles.keys}>
        {keys.map((key) => (
          <PadKey key={key} of={key} onPress={press} />
        ))}
      </View>
    </View>
  );
}

function PadKey({ of, onPress }: { of: Key; onPress: (key: Key) => void }) {
  const t = useText();
  // The arrow to the left only fills its place.
  if (of === 'back') return <View style={styles.key}>{<Icon name="back" size={size(24)} />}</View>;
  return (
    <TapArea
      often
      label={of === 'erase' ? t(fieldTexts.erase) : undefined}
      onPress={() => onPress(of)}
      style={(pressed) => [styles.key, pressed && styles.pressed]}
    >
      {of === 'erase' ? <Icon name="erase" size={size(24)} /> : <AppText type="l24">{of}</AppText>}
    </TapArea>
  );
}

const styles = StyleSheet.create({
  /** It stands at the foot of its page, and the blue shines through. */
  pad: { width: '100%', height: heightPercentageToDP(55), backgroundColor: 'rgba(245,245,245,0.8)' },
  head: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(245,245,245,0.4)' },
  invalid: {
    backgroundImage: `linear-gradient(90deg, ${KeypadInvalidColorGradient[0]}, ${KeypadInvalidColorGradient[1]})`,
  },
  title: { marginHorizontal: size(64), textAlign: 'center' },
  value: { marginVertical: size(8), textAlign: 'center' },
  warning: { marginHorizontal: size(24), textAlign: 'center', color: tone.white },
  arrow: { position: 'absolute', right: size(24) },
  faded: { opacity: 0.2 },
  keys: { flexDirection: 'row', flexWrap: 'wrap' },
  key: { width: `${100 / 3}%`, height: heightPercentageToDP(8), alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: 'rgba(255,255,255,0.6)' },
});
