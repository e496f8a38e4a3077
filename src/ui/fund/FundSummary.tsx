import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Fund } from '@/services/types';
import { formatDate, formatMoney } from '@/shared/formats';
import { CheckIsIpoFund } from '@/shared/fundDates';
import type { TextEntry } from '@/shared/language';
import { fundItem } from '@/shared/texts/funds';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Box } from '../Box';
import { Tag } from '../Tag';
import { cardWidth, screenWidth, size, tone, type } from '../theme';

/** What the narrowest card leaves for the code beside the NAV, and how many of its letters stand there in each size. */
const room = cardWidth - size(136);
const faces = (['b18', 'b16', 'b14'] as const).map((face) => [face, room / (0.6 * type[face].fontSize)] as const);
/** A long code is set smaller: it is never cut. */
export const codeFace = (code: string) => faces.find(([, letters]) => code.length <= letters)?.[0] ?? 'b12';

interface HeadProps {
  /** On the card of a held fund it stands above, in its own size. */
  name?: ReactNode;
  code: string;
  /** The code, with marks in it. */
  marked?: ReactNode;
  tags: ReactNode;
  nav: ReactNode;
  /** The day of the NAV. */
  date?: string;
  /** Stands before that day. */
  dateWords?: TextEntry;
  /** Tags that don't fit on their line go below. */
  grows?: boolean;
}

/** The head of every card about a fund: what it is called left, what it costs right. */
export function FundHead({ name, code, marked = code, tags, nav, date, dateWords = fundItem[0], grows }: HeadProps) {
  const t = useText();
  return (
    <Box style={[grows ? styles.growing : styles.head, !name && styles.nameless]}>
      {name && (
        <AppText type="t10" numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
      )}
      <AppText type={codeFace(code)} numberOfLines={1} style={styles.code}>
        {marked}
      </AppText>
      <Box style={[styles.tags, grows && styles.wrapping]}>{tags}</Box>
      <AppText type="t10" style={styles.label}>
        NAV
      </AppText>
      <AppText type="b18" style={styles.nav}>
        {nav}
      </AppText>
      {date && (
        <AppText type="t10" style={styles.date}>
          {`${t(dateWords)} ${formatDate(date, 'DD/MM/YY')}`}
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
    code={fund.fund_code[0] ?? ''}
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
  growing: { minHeight: size(72), paddingTop: size(48), paddingRight: size(80) },
  wrapping: { position: 'relative', top: 0, right: 0, flexWrap: 'wrap', height: 'auto', minHeight: size(24) },
  nameless: { marginTop: size(-16) },
  name: { ...left(0), maxWidth: screenWidth * 0.65, color: tone.grey },
  code: { ...left(16), right: size(88) },
  tags: { ...left(48), right: size(80), flexDirection: 'row', alignItems: 'center', gap: size(8), height: size(24) },
  label: { ...right(16), color: tone.grey },
  nav: { ...right(32), color: tone.blue },
  date: { ...right(56), color: tone.grey },
});
