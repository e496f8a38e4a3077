/*
 * Lets somebody set an investment amount by typing or sliding, and offers the cart actions that
 * fit it. The number belongs to the parent, which gets each change through onValueChange and hands
 * it back as value; only the typed text and whether anything was touched are kept here. Field and
 * slider both go through change, so the upper limit holds for both. The buttons depend on value
 * and hiddenMinAmount, not on the text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { readAmount } from '@/shared/amounts';
import { formatMoney } from '@/shared/formats';
import { fieldTexts } from '@/shared/texts/fields';
import { mapFundCard, mapFundInfo as texts } from '@/shared/texts/funds';
import { useLanguage, useText } from '@/store/hooks';
import { AmountField } from '@/ui/AmountField';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Pill';
import { Ring } from '@/ui/Ring';
import { Slider } from '@/ui/Slider';
import { size, tone, widthPercentageToDP } from '@/ui/theme';

interface Props {
  value: number;
  /**
   * The lower end of the slider and its caption. A typed amount isn't raised to it; what may go
   * into the cart is decided by hiddenMinAmount.
   */
  minValue: number;
  /** No amount is larger. */
  maxValue: number;
  /** The least that may go into the cart. Null while nobody knows. */
  hiddenMinAmount?: number | null;
  /** The fund lies in the cart: its amount is changed here. */
  isSelected?: boolean;
  /**
   * Puts the ring in place of the add button and holds back the field's error mark.
   */
  requestingSwitchValidateRiskLevel: boolean;
  onValueChange: (amount: number) => void;
  onAddToCartPress: () => void;
  onSavePress: () => void;
  onRemovePress: () => void;
}

/** An amount, typed or slid to, and what can be done with it in the cart. */
export function AmountSlider({ value, minValue, maxValue, hiddenMinAmount, isSelected, ...props }: Props) {
  const t = useText();
  const thai = useLanguage() === 'thai';
  // Read from value on the first render only. A value that the parent changes by itself shows in
  // the field after the next blur.
  const [text, setText] = useState(formatMoney(value));
  const [isTouched, touch] = useState(false);
  const isLoading = props.requestingSwitchValidateRiskLevel || hiddenMinAmount === null;
  // Null, undefined and 0 all disable the buttons here, but only null also counts as loading. With
  // a minimum of 1,000, a value of 999 is too little and 1,000 is enough.
  const buttonsDisabled = !hiddenMinAmount || value < hiddenMinAmount;

  // The slider gives a number alone, which is formatted; the field also gives the raw text, so
  // that typing isn't reformatted at each key. Above the maximum the text is replaced at once:
  // with a maximum of 50,000, typing 60000 shows the formatted 50,000 and reports 50,000.
  const change = (next: number, typed = formatMoney(next)) => {
    setText(next > maxValue ? formatMoney(maxValue) : typed);
    touch(true);
    props.onValueChange(Math.min(next, maxValue));
  };
  // Text that can't be read is reported as 0, which no positive minimum admits, so it can't reach
  // the cart. It stays in the field on blur, under its note, to be corrected; an emptied field
  // gets the formatted value back.
  const isUnread = text !== '' && readAmount(text) === undefined;
  const name = t(mapFundCard.fundCard_investmentAmount);
  const currency = t(texts.fundInfo_THB);
  return (
    <>
      <AmountField
        label={thai ? name : `${name} (${currency})`}
        unit={thai ? currency : ''}
        value={text}
        wrong={isTouched && !isLoading && buttonsDisabled}
        note={isUnread ? t(fieldTexts.unreadAmount) : undefined}
        onChangeText={(typed) => change(readAmount(typed) ?? 0, typed)}
        onBlur={() => isUnread || setText(formatMoney(value))}
      />
      <Slider minValue={minValue} maxValue={maxValue} step={1000} label={name} onChange={change} />
      <View style={styles.ends}>
        <AppText type="t12" style={styles.end}>{`${t(texts.sliderMin)}\n${formatMoney(minValue)}`}</AppText>
        <AppText
          type="t12"
          style={[styles.end, styles.right]}
        >{`${t(texts.sliderMax)}\n${formatMoney(maxValue)}`}</AppText>
      </View>
      <View style={styles.buttons}>
        {isSelected ? (
          <>
            <Button
              title={t(texts.fundInfo_save)}
              disabled={buttonsDisabled}
              onPress={props.onSavePress}
              style={styles.half}
            />
            <Button title={t(texts.fundInfo_removeFunds)} outline onPress={props.onRemovePress} style={styles.half} />
          </>
        ) : isLoading ? (
          <Ring size={size(40)} />
        ) : (
          <Button
            title={t(texts.fundInfo_addToCart)}
            disabled={buttonsDisabled}
            onPress={props.onAddToCartPress}
            style={styles.add}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  end: { color: tone.grey },
  right: { textAlign: 'right' },
  /** As high with the ring as with a button: nothing below it moves. */
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(8),
    height: size(48),
    marginTop: size(24),
    marginBottom: size(8),
  },
  half: { flex: 1 },
  add: { width: widthPercentageToDP(50) },
});
