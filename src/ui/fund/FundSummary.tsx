import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Fund } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { CheckIsIpoFund } from '@/shared/fundDates';
import type { TextEntry } from '@/shared/language';
import { fundItem } from '@/shared/texts/funds';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Box } from '../Box';
import { Tag } from '../Tag';
import { screenWidth, size, tone } from '../theme';

interface HeadProps {
  /** On the card of a held fund it stands above, in its own size. */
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
    <Box style={[styles.head, !name && styles.nameless]}>
      {name && (
        <AppText type="t10" numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
      )}
      <AppText type="b18" numberOfLines={1} style={styles.code}>
        {code}
      </AppText>
      <Box style={styles.tags}>{tags}</Box>
      <AppText type="t10" style={styles.label}>
        NAV
      </AppText>
      <AppText type="b18" style={styles.nav}>
        {nav}
      </AppText>
      {date && (
        <AppText type="t10" style={styles.date}>
          {`${t(dateWords)} ${dayjs(date).format('DD/MM/YY')}`}
        </AppText>
      )}
    </Box>
  );
}

interface Props extends Pick<HeadProps, 'dateWords'> {
  fund: Pick<
    Fund,
    'fund_name' | 'fund_code' | 'fund_category' | 'NAVperUnit' | 'NAV_EffDate' | 'ipo_started_date' | 'ipo_ended_date'
  >;
}

/** What an order is about: the fund with its category and its latest price. */
export const FundSummary = ({ fund, dateWords }: Props) => (
  <FundHead
    name={fund.fund_name}
    code={fund.fund_code[0]}
    tags={
      <>
        {CheckIsIpoFund(fund.ipo_started_date, fund.ipo_ended_date) && <Tag kind="ipo">IPO</Tag>}
        {fund.fund_category && <Tag kind="category">{fund.fund_category}</Tag>}
      </>
    }
    nav={fund.NAVperUnit ? formatMoney(fund.NAVperUnit, 4) : '-'}
    date={fund.NAV_EffDate}
    dateWords={dateWords}
  />
);

/** Every part has its place, so that a long list need not work out each of its cards. */
const left = (top: number) => ({ position: 'absolute', left: 0, top: size(top) }) as const;
const right = (top: number) => ({ position: 'absolute', right: 0, top: size(top) }) as const;

const styles = StyleSheet.create({
  head: { height: size(72) },
  nameless: { marginTop: size(-16) },
  name: { ...left(0), maxWidth: screenWidth * 0.65, color: tone.grey },
  code: { ...left(16), right: size(88) },
  tags: { ...left(48), flexDirection: 'row', alignItems: 'center', gap: size(8), height: size(24) },
  label: { ...right(16), color: tone.grey },
  nav: { ...right(32), color: tone.blue },
  date: { ...right(56), color: tone.grey },
});
