import { memo, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { go } from '@/navigation/go';
import { mapFundCard as texts } from '@/shared/texts/funds';
import { useText } from '@/store/hooks';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { edge, radius, shadow, size, tone, widthPercentageToDP } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';
import { OrderSheet } from './OrderSheet';
import { type Position, PositionDetails } from './Position';

function openFund({ fund, holding }: Position) {
  go('FundInfo', {
    fund,
    fromDashboard: true,
    screen: 'dashboard',
    nav: fund.NAVperUnit,
    costInvested: holding.costInvest,
    numberOfUnits: holding.unit,
    marketValue: holding.amount,
    profitLoss: holding.profitLoss,
    profitPercent: holding.profitPercent,
  });
}

/** A fund that the customer holds. Opened it tells more, and leads to the orders on it. */
export const HeldFundCard = memo(function HeldFundCard(position: Position) {
  const t = useText();
  const [isOpen, setOpen] = useState(false);
  const [isOrdering, setOrdering] = useState(false);
  return (
    <View style={heldCard}>
      <PositionDetails {...position} isWhole={isOpen} />
      {isOpen && (
        <View style={styles.buttons}>
          <PrimaryButton
            kind="small"
            content={t(texts.fundCard_transaction)}
            onPress={() => setOrdering(true)}
            style={styles.button}
          />
          <PrimaryButton
            kind="smallOutline"
            content={t(texts.fundCard_fundInfo)}
            onPress={() => openFund(position)}
            style={styles.button}
          />
          <OrderSheet {...position} visible={isOrdering} onClose={() => setOrdering(false)} />
        </View>
      )}
      <WordsButton
        type="t12"
        color={tone.grey}
        content={t(isOpen ? texts.fundCard_lessDetail : texts.fundCard_moreDetail)}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.more}
      />
    </View>
  );
});

/** It can be opened: its foot is the button for that. */
export const heldCard: ViewStyle = {
  marginHorizontal: edge,
  marginBottom: size(16),
  paddingTop: size(24),
  paddingHorizontal: size(16),
  borderRadius: radius.card,
  backgroundColor: tone.white,
  ...shadow.lift,
};

const styles = StyleSheet.create({
  buttons: { alignItems: 'center', gap: size(8), marginTop: size(24) },
  button: { width: widthPercentageToDP(75) },
  more: { alignSelf: 'center', marginTop: size(4), paddingHorizontal: size(16) },
});
