/*
 * Turns the raw numbers of a fund into labelled, coloured figures for the top of its page and for
 * the space under the two halves. It also holds two things that the buying code depends on: the
 * test for a usable number and the switch between the two ways to buy. Missing values become
 * placeholders here, so the components that draw them get finished text.
 */
import { StyleSheet, View } from 'react-native';
import { config } from '@/platform/config';
import type { Fund } from '@/services/types';
import { formatMoney, withoutZeros } from '@/shared/formats';
import type { TextEntry } from '@/shared/language';
import { fundRiskLevelNames, mapFundInfo as texts } from '@/shared/texts/funds';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { type Figure, Figures } from '@/ui/Figures';
import { hundredths } from '@/ui/fund/fundTableConverters';
import { Colors, size, tone } from '@/ui/theme';

/**
 * `Number('')` and `Number(null)` are 0, so both are ruled out first. 0 and '12.5' pass, while
 * 'abc' and `undefined` don't. A least purchase of 0 thus counts as known, which `isForSale`
 * relies on.
 */
export const isNumber = (value?: number | string | null) =>
  value != null && value !== '' && !Number.isNaN(Number(value));

/**
 * A level without a name, or none at all, is shown as a dash.
 */
const riskOf = ({ risk_level }: Fund): TextEntry =>
  fundRiskLevelNames[risk_level as keyof typeof fundRiskLevelNames] ?? { english: '-', thai: '-' };

/** An order begins on a page for its amount; before, the page of the fund took it. */
export const buysOnItsOwnPage = config.NEW_TRANSACTION === 'true';

/** What is compared first: return, price, least amount and risk. */
export function ShortInfo({ fund }: { fund: Fund }) {
  const t = useText();
  const { return03y, NAVperUnit: nav, First_lowbuy_val: least } = fund;
  // The two ways to buy have their own placeholders, for the return and for the price.
  const [none, noPrice] = buysOnItsOwnPage ? ['-', '-'] : ['_', ''];
  const earned = {
    label: t(texts.fundInfo_annualizedReturn),
    value: return03y ? `${hundredths(return03y)}%` : none,
    color: Number(return03y) > 0 ? Colors.green02 : Colors.red03,
  };
  const price = {
    label: t(texts.fundInfo_NAV),
    value: `${isNumber(nav) ? formatMoney(Number(nav), 4) : noPrice} ${t(texts.fundInfo_THB)}`,
  };
  // Three cases: unknown gives a dash, the newer way drops needless zeros, and the earlier way
  // shows the value as it came.
  const leastAmount = !isNumber(least) ? '-' : buysOnItsOwnPage ? withoutZeros(Number(least)) : least;
  const minimum = { label: t(texts.fundInfo_minInvestment), value: `${leastAmount} ${t(texts.fundInfo_oneTime)}` };
  const risk = { label: t(texts.fundInfo_riskLevel), value: t(riskOf(fund)) };
  if (buysOnItsOwnPage) return <Figures figures={[earned, price, minimum, risk]} />;
  return (
    <View style={styles.rows}>
      <Figures figures={[price, earned]} />
      <Figures figures={[minimum]} />
      <Figures figures={[risk]} />
    </View>
  );
}

/** What stands right under the two halves. */
export function TabFigures({ fund, ofPerformance, isHeld }: { fund: Fund; ofPerformance: boolean; isHeld?: boolean }) {
  const t = useText();
  const { return03y, returnytd, asof } = fund;
  // An unknown gain is green like zero, since `Number(undefined)` is NaN and NaN is never below 0.
  const colorOf = (gain?: number | null) => (Number(gain) < 0 ? Colors.red01 : Colors.green02);
  const label = t(texts.fundInfo_annualizedReturn);
  // For a fund that isn't held, `ShortInfo` already shows return and risk at the top, so the
  // information half has nothing to add.
  if (!ofPerformance && !isHeld) return null;
  // The year is the first four characters of `asof`, so '2024-05-31' gives '2024', and an empty or
  // missing date a dash. `returnytd` is tested against null, so a gain of exactly 0 still appears
  // as a percentage.
  const figures: Figure[] = ofPerformance
    ? [
        { label, value: return03y ? `${formatMoney(return03y)}%` : '_', color: colorOf(return03y) },
        {
          label: t(texts.fundInfo_calendarYear),
          color: tone.ink,
          value: (
            <>
              {`${asof?.slice(0, 4) || '-'} `}
              <AppText type="b20" style={{ color: colorOf(returnytd) }}>
                {returnytd == null ? '-' : `${formatMoney(returnytd)}%`}
              </AppText>
            </>
          ),
        },
      ]
    : [
        {
          label,
          value: return03y ? `${hundredths(return03y)}%` : '-',
          color: Number(hundredths(return03y)) > 0 ? Colors.green02 : Colors.red01,
        },
        { label: t(texts.fundInfo_riskLevel), value: t(riskOf(fund)) },
      ];
  return (
    <View style={styles.tabFigures}>
      <Figures figures={figures} />
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: size(16) }, tabFigures: { marginBottom: size(8) } });
