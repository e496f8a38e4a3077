/*
 * Lays out the pieces of a fund page on one gallery sheet, under Parts named after the components
 * they show. A single sample fund at module level feeds the documents hook, the returns table and
 * the action buttons, while the chart, donut, figures and grid take small literals of their own.
 * Where a component has a second look, such as no data or a flag turned off, it is drawn again
 * with that input beside the ordinary one.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import type { Fund } from '@/services/types';
import { mapFundInfo } from '@/shared/texts/funds';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Donut } from '@/ui/Donut';
import { Figures } from '@/ui/Figures';
import { DocumentsList, useFundDocuments } from '@/ui/fund/DocumentsList';
import { FundActionButtons } from '@/ui/fund/FundActionButtons';
import { convertFundPerformanceDataForTable, getReverseTableData } from '@/ui/fund/fundTableConverters';
import { PerformanceChart } from '@/ui/fund/PerformanceChart';
import { StatusIndicatorLabel, StatusPill } from '@/ui/fund/StatusIndicatorLabel';
import { ValueChangeLabel } from '@/ui/fund/ValueChangeLabel';
import { GridTable } from '@/ui/GridTable';
import { ScrollableGrid } from '@/ui/ScrollableGrid';
import { size, tone } from '@/ui/theme';
import { Part } from '../Part';

const texts = textTable({
  name: ['Varnel Global Technology Equity', 'วาร์\u2060เนล เทคโนโลยีโลก'],
  category: ['Regional & Global Fund', 'กองทุนต่างประเทศ'],
  cancel: ['Cancel', 'ยกเลิก'],
});

/**
 * Built once at load, outside the component, so it reads .english directly and its name and
 * category stay English when the language changes.
 */
const fund: Fund = {
  fund_no: 0,
  fund_code: ['VARNEL GTECH'],
  fund_name: texts.name.english,
  fund_category: texts.category.english,
  risk_level: 7,
  returnytd: 5.17,
  return03m: 2.04,
  return12m: 9.31,
  return03y: 8.42,
};
/**
 * The index gives the month: 0 becomes 08 and 4 becomes 12, so the dates run from 2026-08-24 to
 * 2026-12-24. The padding keeps month 8 two digits wide. The last value, 18.4275, is the same NAV
 * that Figures shows.
 */
const points = [13.4, 15.1, 14.2, 16.9, 18.4275].map((NAVperUnit, month) => ({
  NAVperUnit,
  NAV_EffDate: `2026-${String(month + 8).padStart(2, '0')}-24`,
}));

/**
 * The index becomes x, giving x 0 with y 50, then 30 and 20. They add up to the 100% written
 * inside the donut, and the three colors passed there match them in number.
 */
const parts = [50, 30, 20].map((y, x) => ({ x, y }));

/** What the pages of a fund are made of. */
export default function Funds() {
  const t = useText();
  const documents = useFundDocuments(fund);
  // The empty dependency list holds because fund is a module constant; if fund came from props or
  // state, it would have to be listed or the table would go stale.
  const returns = useMemo(() => getReverseTableData(convertFundPerformanceDataForTable(fund)), []);
  const press = { onTopUpPress: () => {}, onRedeemPress: () => {}, onSwitchPress: () => {} };
  const profit = t(mapFundInfo.fundInfo_unrealisedProfit);
  const plan = t(mapFundInfo.fundInfo_regularSavingsPlan);
  // In ValueChangeLabel the three amounts cover a gain, a loss and zero, and also serve as React
  // keys, so they must stay distinct.
  return (
    <>
      <Part name="Figures">
        <Figures
          figures={[
            { label: t(mapFundInfo.fundInfo_annualizedReturn), value: '8.42%', color: tone.gainHeld },
            { label: t(mapFundInfo.fundInfo_NAV), value: '18.4275' },
          ]}
        />
      </Part>
      <Part name="ValueChangeLabel">
        {[1234.5, -50, 0].map((thb) => (
          <ValueChangeLabel key={thb} label={profit} thb={thb} percents={2.5} currency={t(mapFundInfo.fundInfo_THB)} />
        ))}
      </Part>
      <Part name="FundActionButtons">
        <FundActionButtons fund={fund} {...press} />
        <FundActionButtons fund={fund} fromDashboard {...press} />
      </Part>
      <Part name="StatusIndicatorLabel, StatusPill">
        <StatusIndicatorLabel label={plan} enabled />
        <StatusIndicatorLabel label={plan} enabled={false} />
        <StatusPill label={plan} canBuy />
        <StatusPill label={plan} canBuy={false} />
      </Part>
      <Part name="PerformanceChart">
        <PerformanceChart legendTitle={t(texts.name)} data={points} />
        <PerformanceChart legendTitle={t(texts.name)} data={[]} />
      </Part>
      <Part name="Donut">
        <Donut parts={parts} colors={[tone.night, tone.blue, tone.gain]} width={size(160)} band={size(16)}>
          <AppText type="b14">100%</AppText>
        </Donut>
        <Donut parts={[]} colors={[]} width={size(160)} band={size(16)} />
      </Part>
      <Part name="GridTable">
        <GridTable
          data={[
            { label: 'VARNEL GTECH', value: { type: 'cancel', text: t(texts.cancel), transNo: 1, transCode: 'SUB' } },
            { label: 'VARNEL BALINC', value: { type: 'pending' } },
          ]}
          meta={['label', 'value']}
          firstColumnShadow
        />
      </Part>
      <Part name="ScrollableGrid">
        <ScrollableGrid data={returns} horizontal meta={['first', 'second', 'third']} firstColumnShadow />
      </Part>
      <Part name="DocumentsList">
        <View style={{ paddingBottom: size(24) }}>
          <DocumentsList documentsList={documents} />
        </View>
      </Part>
    </>
  );
}
