import dayjs from 'dayjs';
import 'dayjs/locale/th';
import utc from 'dayjs/plugin/utc';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Fund } from '@/services/types';
import { mapFundAccordion as texts } from '@/shared/texts/funds';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { type ChartRange, chartRange, getPerformanceChartData } from '@/store/slices/funds';
import { fundHoldings } from '@/store/tableSelectors';
import { AppText } from '../AppText';
import { GridTable, tableFrame } from '../GridTable';
import { Radio } from '../Radio';
import { ScrollableGrid } from '../ScrollableGrid';
import { Section } from '../Section';
import { heightPercentageToDP, size, tone } from '../theme';
import {
  convertFundNatureDataForTable,
  convertFundPerformanceDataForTable,
  covertFundFeesDataForTable,
  getReverseTableData,
} from './fundTableConverters';
import { PerformanceChart } from './PerformanceChart';

dayjs.extend(utc);

const asOf = { english: 'As of', thai: 'ณ วันที่' };
const yearly = {
  english: '*Returns of any periods longer than one year are annualized and displayed as percentage per year',
  thai: '*ผลตอบแทนที่มีอายุเกินหนึ่งปี จะแสดงเป็นผลตอบแทนต่อปี  (Annualized Return)',
};

interface Props {
  fund: Fund;
  /** What the fund is shows; else what it has earned. */
  detailsSelected: boolean;
}

/** All there is to know of a fund, in sections. Those of the other half stay as they were left. */
export const FundDetailAccordion = ({ fund, detailsSelected }: Props) => (
  <>
    <View style={!detailsSelected && styles.away}>
      <Information fund={fund} />
    </View>
    <View style={detailsSelected && styles.away}>
      <Performance fund={fund} />
    </View>
  </>
);

function Information({ fund }: { fund: Fund }) {
  const t = useText();
  return (
    <>
      <Section title={t(texts.fundAccordion_InvestmentPolicy)}>
        <AppText type="t14" style={[styles.policy, styles.grey]}>
          {fund.investment_policy || '-'}
        </AppText>
      </Section>
      <Section title={t(texts.fundAccordion_fundNature)}>
        <Table rows={convertFundNatureDataForTable(fund)} />
      </Section>
      <Section title={t(texts.fundAccordion_fees)}>
        <Fees fund={fund} />
      </Section>
    </>
  );
}

const Table = ({ rows }: { rows: { label: string; value: string }[] }) => (
  <GridTable data={rows} meta={['label', 'value']} firstColumnShadow style={styles.table} />
);

function Fees({ fund }: { fund: Fund }) {
  const t = useText();
  const fees = covertFundFeesDataForTable(fund);
  const blocks = [
    [texts.fundAccordion_feeToUnitholder, texts.fundAccordion_unitValue, fees.unitholders],
    [texts.fundAccordion_feeToFund, texts.fundAccordion_NAV, fees.fund],
  ] as const;
  return blocks.map(([title, base, rows]) => (
    <View key={title.english}>
      <AppText type="b16">{t(title)}</AppText>
      <AppText type="t12" style={styles.grey}>
        {t(base)}
      </AppText>
      <Table rows={rows} />
    </View>
  ));
}

function Performance({ fund }: { fund: Fund }) {
  const t = useText();
  const dispatch = useAppDispatch();
  const holdings = useAppSelector((state) => fundHoldings(state, fund.fund_no));
  const [range, setRange] = useState<ChartRange>(chartRange.sinceInception);
  const wasOpened = useRef(false);
  const load = (wanted: ChartRange) => {
    setRange(wanted);
    dispatch(getPerformanceChartData(fund.fund_no, wanted));
  };
  return (
    <>
      <Section
        title={t(texts.fundAccordion_fundPerformance)}
        onChange={() => {
          if (!wasOpened.current) load(range);
          wasOpened.current = true;
        }}
      >
        <Returns fund={fund} range={range} onChangeRange={load} />
      </Section>
      <Section title={t(texts.fundAccordion_topHoldings)}>
        <View style={styles.holdings}>
          <ScrollableGrid
            data={holdings}
            meta={['first', 'second', 'third']}
            flexMeta={[1, 1.3, 1.3]}
            topHoldingsMode
            firstColumnShadow
          />
        </View>
      </Section>
    </>
  );
}

interface ReturnsProps {
  fund: Fund;
  range: ChartRange;
  onChangeRange: (range: ChartRange) => void;
}

function Returns({ fund, range, onChangeRange }: ReturnsProps) {
  const t = useText();
  const locale = useLanguage() === 'thai' ? 'th' : 'en';
  const points = useAppSelector((state) => state.fundsReducer.chartData[fund.fund_no]);
  const loading = useAppSelector((state) => state.fundsReducer.chartLoading);
  const rows = convertFundPerformanceDataForTable(fund);
  const date = fund.asof ? dayjs.utc(fund.asof).locale(locale).format('DD-MMM-YYYY') : '-';
  return (
    <>
      <PerformanceChart legendTitle={`${fund.fund_name} (NAV)`} data={points} loading={loading} />
      <View style={styles.range}>
        <AppText type="b16" style={styles.rangeTitle}>
          {t(texts.fundAccordion_range)}
        </AppText>
        <Radio
          label={t(texts.fundAccordion_range)}
          options={[
            { value: chartRange.sinceInception, label: t(texts.fundAccordion_sinceInception) },
            { value: chartRange.threeYears, label: t(texts.fundAccordion_threeYear) },
          ]}
          value={range}
          onChange={onChangeRange}
          dot={heightPercentageToDP(4)}
          style={styles.choices}
        />
      </View>
      <AppText type="t12" style={styles.grey}>
        {`${t(asOf)} ${date}`}
      </AppText>
      <View style={styles.returns}>
        <ScrollableGrid
          data={getReverseTableData(rows)}
          horizontal
          meta={['first', 'second', 'third']}
          firstColumnShadow
        />
      </View>
      <AppText type="t12" style={styles.grey}>
        {`Benchmark - ${rows[0]?.benchmark}`}
      </AppText>
      <AppText type="t12" style={[styles.grey, styles.note]}>
        {t(yearly)}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  away: { display: 'none' },
  grey: { color: tone.grey },
  policy: { marginBottom: size(16) },
  returns: { marginVertical: size(16) },
  note: { marginBottom: size(16) },
  table: { marginTop: size(8), marginBottom: size(24), ...tableFrame },
  /** Half of an arrow stands above the table and half of one below it. */
  holdings: { paddingTop: size(16), paddingBottom: size(24) },
  range: { flexDirection: 'row', gap: size(24), marginBottom: size(16) },
  rangeTitle: { marginTop: (heightPercentageToDP(4) - size(24)) / 2 },
  choices: { gap: size(8) },
});
