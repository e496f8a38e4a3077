import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Fund } from '@/services/types';
import { mapFundCard } from '@/shared/texts/funds';
import { useAppSelector, useText } from '@/store/hooks';
import { getActionButtonsAvailability } from '@/store/selectors';
import { AppText } from '../AppText';
import { TapArea } from '../TapArea';
import { radius, shadow, size, tone } from '../theme';

interface Props {
  fund: Fund;
  marketValue?: number;
  onTopUpPress: () => void;
  onRedeemPress: () => void;
  onSwitchPress: () => void;
  /** On a white card: the first button is filled, the others have a line. Else all are white, on grey. */
  fromDashboard?: boolean;
}

/** The orders on a held fund. What the holding or the fund doesn't allow can't be tapped. */
export function FundActionButtons({ fund, marketValue, fromDashboard, ...on }: Props) {
  const t = useText();
  const available = useMemo(() => getActionButtonsAvailability(marketValue, fund.fund_no, fund), [marketValue, fund]);
  const { topUpDisabled, redeemDisabled, switchDisabled } = useAppSelector(available);
  const buttons = [
    [mapFundCard.fundCard_topUp, on.onTopUpPress, topUpDisabled],
    [mapFundCard.fundCard_redeem, on.onRedeemPress, redeemDisabled],
    [mapFundCard.fundCard_switch, on.onSwitchPress, switchDisabled],
  ] as const;
  return (
    <View style={styles.row}>
      {buttons.map(([caption, onPress, disabled], index) => {
        const filled = fromDashboard && index === 0;
        const color = disabled ? tone.faint : filled ? tone.white : tone.deep;
        return (
          <TapArea
            key={caption.english}
            disabled={disabled}
            hitSlop={size(4)}
            onPress={onPress}
            style={(pressed) => [
              styles.button,
              fromDashboard ? styles.line : !disabled && shadow.lift,
              filled && styles.filled,
              pressed && (filled ? styles.filledPressed : styles.pressed),
              disabled && styles.off,
            ]}
          >
            <AppText type={fromDashboard ? 'b10' : 'b12'} numberOfLines={1} style={{ color }}>
              {t(caption)}
            </AppText>
          </TapArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(8) },
  button: {
    flex: 1,
    height: size(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: tone.white,
  },
  line: { borderWidth: 1, borderColor: tone.deep },
  filled: { backgroundColor: tone.deep },
  pressed: { backgroundColor: tone.sky },
  filledPressed: { backgroundColor: tone.press },
  off: { backgroundColor: tone.off, borderColor: tone.border },
});
