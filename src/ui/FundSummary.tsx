import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Fund } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { CheckIsIpoFund } from '@/shared/fundDates';
import type { TextEntry } from '@/shared/language';
import { fundItem } from '@/shared/texts/funds';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { Tag } from './Tag';
import { screenWidth, size, tone } from './theme';

interface HeadProps {
  name?: ReactNode;
  code: ReactNode;
  tags: ReactNode;
  nav: ReactNode;
  /** The day of the NAV. */
  date?: string;
  /** Stands before that day. */
  dateWords?: TextEntry;
}

/** The head of every card about a fund: what it is called left, what it costs right. */
export function FundHead({ name, code, tags, nav, date, dateWords = fundItem[0] }: HeadProps) {
  const t = useText();
  return (
    <View>
      {name && (
        <AppText type="t10" numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
      )}
      <View style={styles.columns}>
        <View style={styles.words}>
          <AppText type="b18" numberOfLines={1}>
            {code}
          </AppText>
          <View style={styles.tags}>{tags}</View>
        </View>
        <View style={styles.figures}>
          <AppText type="t10" style={styles.grey}>
            NAV
          </AppText>
          <AppText type="b18" style={styles.nav}>
            {nav}
          </AppText>
          {date && (
            <AppText type="t10" style={styles.grey}>
              {`${t(dateWords)} ${dayjs(date).format('DD/MM/YY')}`}
            </AppText>
          )}
        </View>
      </View>
    </View>
  );
}

interface Props extends Pick<HeadProps, 'dateWords'> {
  fund: Pick<
    Fund,
    'fund_name' | 'fund_code' | 'fund_category' | 'NAVperUnit' | 'NAV_EffDate' | 'ipo_started_date' | 'ipo_ended_date'
  >;
  /** On the card of a held fund its name stands above, in its own size. */
  held?: boolean;
}

/** What an order or a holding is about: the fund with its category and its latest price. */
export const FundSummary = ({ fund, held, dateWords }: Props) => (
  <FundHead
    name={!held && fund.fund_name}
    code={fund.fund_code[0]}
    tags={
      <>
        {!held && CheckIsIpoFund(fund.ipo_started_date, fund.ipo_ended_date) && <Tag kind="ipo">IPO</Tag>}
        {fund.fund_category && <Tag kind={held ? 'held' : 'category'}>{fund.fund_category}</Tag>}
      </>
    }
    nav={fund.NAVperUnit ? formatMoney(fund.NAVperUnit, 4) : '-'}
    date={fund.NAV_EffDate}
    dateWords={dateWords}
  />
);

const styles = StyleSheet.create({
  name: { maxWidth: screenWidth * 0.65, color: tone.grey },
  columns: { flexDirection: 'row', gap: size(8) },
  words: { flex: 1, gap: size(8) },
  tags: { flexDirection: 'row', alignItems: 'center', gap: size(8), height: size(24) },
  figures: { alignItems: 'flex-end' },
  grey: { color: tone.grey },
  nav: { color: tone.blue },
});
