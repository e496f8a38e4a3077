/*
 * Shows the controls and remarks that go with the fund list: one choice of mode, one of period,
 * and a notice with a button that clears the filter. The mode, the period and the filter are read
 * from the funds slice; a new mode or period is handed to the caller, while clearing goes straight
 * to applyFilter. The two small hooks at the top give all the components here the same view of
 * that state.
 */
import { StyleSheet, View } from 'react-native';
import type { TextEntry } from '@/shared/language';
import { fundFilter } from '@/shared/texts/funds';
import { textTable } from '@/shared/textTable';
import { applyFilter } from '@/store/fundFilter';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Segmented } from '@/ui/Segmented';
import { size, tone } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';

const names = textTable({
  modes: ['Funds to show', 'กองทุนที่แสดง'],
  periods: ['Period of the return', 'ช่วงเวลาของผลตอบแทน'],
});
const nothingFoundFor = 'No Result Found for ';
/**
 * The order counts: a place in this list, counted from 1, is the value that fundListMenu is
 * compared with.
 */
const modes = [fundFilter[0], fundFilter[1], fundFilter[2]];
const periods = [fundFilter[3], fundFilter[4], fundFilter[5], fundFilter[6], fundFilter[7]];

const useFilter = () => useAppSelector((state) => state.fundsReducer.filteredValue);
const useMode = () => useAppSelector((state) => state.fundsReducer.fundListMenu);

interface Props {
  /** There are no funds to show. */
  empty: boolean;
  /**
   * Gets 1, 2 or 3, never an index from 0.
   */
  onMode: (mode: number) => void;
  /**
   * Gets 1 to 5, in the order of the periods above.
   */
  onPeriod: (period: number) => void;
}

/** Which funds the list shows, and the return of which period. A filter that finds nothing leaves only its own name. */
export function FundListModeBar({ empty, onMode, onPeriod }: Props) {
  const t = useText();
  const thai = useLanguage() === 'thai';
  const filter = useFilter();
  const mode = useMode();
  const period = useAppSelector((state) => state.fundsReducer.yearRange);
  // Both conditions are needed: an empty list without a filter keeps its controls, so that another
  // mode can still be chosen.
  if (empty && filter.length > 0) {
    return (
      <AppText type="t12" style={styles.grey}>
        {!thai && nothingFoundFor}
        <AppText type="b12" style={styles.grey}>
          {filter.map(({ title, titleEn }) => (thai ? title : titleEn)).join(', ')}
        </AppText>
      </AppText>
    );
  }
  // Values start at 1 while indexes start at 0: fundFilter[4] stands at index 1 of the periods, so
  // it gets value 2.
  const parts = (entries: typeof modes) => entries.map((entry, index) => ({ value: index + 1, label: t(entry) }));
  // A filter takes away the choice of mode, and mode 2 takes away the choice of period. With a
  // filter and mode 2 together nothing is drawn here.
  return (
    <>
      {filter.length === 0 && <Segmented label={t(names.modes)} parts={parts(modes)} value={mode} onChange={onMode} />}
      {mode !== 2 && <Segmented label={t(names.periods)} parts={parts(periods)} value={period} onChange={onPeriod} />}
    </>
  );
}

/** What there is to say of the funds below: about their returns, and that a filter is in force. */
export function FundListRemarks() {
  const t = useText();
  // The same test on mode 2 as for the choice of period, so the remark on returns comes and goes
  // with it.
  const hasReturns = useMode() !== 2;
  return (
    <>
      {hasReturns && (
        <AppText type="t10" style={{ color: tone.loss }}>
          {t(fundFilter[8])}
        </AppText>
      )}
      <FilterNotice says={fundFilter[16]} />
    </>
  );
}

/** Nothing without a filter. Clearing it repeats a search that is under way. */
export function FilterNotice({ says }: { says: TextEntry }) {
  const t = useText();
  if (useFilter().length === 0) return null;
  return (
    <View style={styles.notice}>
      <AppText type="b12" style={[styles.grey, styles.says]}>
        {t(says)}
      </AppText>
      <WordsButton
        type="b12"
        content={t(fundFilter[17])}
        hitSlop={size(12)}
        onPress={() => applyFilter([])}
        style={styles.clear}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  grey: { color: tone.grey },
  notice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  says: { flexShrink: 1 },
  clear: { minHeight: size(24) },
});
