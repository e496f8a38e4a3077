import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Fund } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { CheckIsIpoFund } from '@/shared/fundDates';
import type { TextEntry } from '@/shared/language';
import { fundItem } from '@/shared/texts/funds';
import { isRecommended, type ReturnField } from '@/store/fundOrder';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Card } from '../Card';
import { Icon } from '../Icon';
import { Tag } from '../Tag';
import { size, type TypeName, tone } from '../theme';
import { codeFace, FundHead } from './FundSummary';

const inCart = { english: 'In the cart', thai: 'อยู่ในตะกร้า' };

/** Every card has this height: long lists count on it. */
export const fundCardHeight = size(104);

const asRecorded = {};
const usual = { recommended: fundItem[1], date: fundItem[0] };

interface Props {
  fund: Fund;
  /** The return on show. A list without periods has none. */
  period?: ReturnField;
  /** Stands before a gain. */
  sign?: '' | '+' | '+ ';
  /** What no gain reads like, where it isn't a figure like the others. */
  zero?: string;
  /** Names the period of the return. */
  periodName?: string;
  /** What it shows or hides, whatever the record of the fund says. */
  shows?: Partial<Record<'ipo' | 'recommended' | 'period' | 'date', boolean>>;
  /** Stands where there is no NAV. */
  noNav?: string;
  /** In place of the usual words on a recommendation, and before the day of the NAV. */
  words?: Readonly<Record<'recommended' | 'date', TextEntry>>;
  /** On a small phone its tags may take a second line. */
  grows?: boolean;
  /** What was searched for: it is marked in the code or, where that lacks it, in the name. */
  mark?: string;
  /** It lies in the cart. */
  chosen?: boolean;
  /** On its way into the cart: it takes no taps. */
  busy?: boolean;
  onPress: (fund: Fund) => void;
}

/** A fund in a list: what it is called left, what it costs right. */
export const FundCard = memo(function FundCard({
  fund,
  period,
  sign = '+',
  zero,
  periodName,
  shows = asRecorded,
  noNav,
  words = usual,
  grows,
  mark = '',
  chosen,
  busy,
  onPress,
}: Props) {
  const t = useText();
  const { fund_name: name, fund_code, FundCode, NAVperUnit: nav = fund.navperunit, NAV_EffDate: date } = fund;
  const code = fund_code?.[0] ?? FundCode ?? '';
  const inOffering = CheckIsIpoFund(fund.ipo_started_date, fund.ipo_ended_date);
  const gain = period && fund[period];
  // What is still too short to be searched for is only marked in the name.
  const inCode = mark.length > 2 && code.toUpperCase().includes(mark.toUpperCase());
  return (
    <Card chosen={chosen} disabled={busy} onPress={() => onPress(fund)} style={grows ? styles.growing : styles.card}>
      <FundHead
        grows={grows}
        name={marked(name, !inCode && mark, 't10')}
        code={code}
        marked={marked(code, inCode && mark, codeFace(code))}
        tags={
          <>
            {period && !inOffering && <Gain value={gain} sign={sign} zero={zero} />}
            {(shows.ipo ?? inOffering) && <Tag kind="ipo">IPO</Tag>}
            {periodName && (shows.period ?? gain != null) && <Tag kind="category">{periodName}</Tag>}
            {(shows.recommended ?? isRecommended(fund)) && <Tag kind="pick">{t(words.recommended)}</Tag>}
            {chosen && (
              <View role="img" aria-label={t(inCart)}>
                <Icon name="cart" size={size(24)} color={tone.blue} />
              </View>
            )}
          </>
        }
        nav={nav ? formatMoney(nav, 4) : (noNav ?? nav)}
        date={(shows.date ?? !inOffering) ? date : undefined}
        dateWords={words.date}
      />
    </Card>
  );
});

function Gain({ value, sign, zero }: { value?: number | null; sign: string; zero?: string }) {
  const figure = value == null ? '-' : formatMoney(value);
  const hasLost = value != null && figure.startsWith('-');
  const words = value == null ? figure : `${hasLost ? '' : sign}${figure}%`;
  return (
    <AppText type="b16" style={hasLost ? styles.loss : styles.gain}>
      {value === 0 ? (zero ?? words) : words}
    </AppText>
  );
}

/** Finds what was searched for. Names hold word joiners, which nobody types. */
const pattern = (mark: string) =>
  new RegExp(`(${[...mark].map((sign) => sign.replace(/[\\^$.*+?()[\]{}|]/, '\\$&')).join('\u2060?')})`, 'gi');

/** The text, with every place of what was searched for in blue. */
function marked(text: string, mark: string | false, type: TypeName) {
  if (!mark) return text;
  return text.split(pattern(mark)).map((part, index) =>
    index % 2 ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no other name
      <AppText key={index} type={type} style={styles.mark}>
        {part}
      </AppText>
    ) : (
      part
    ),
  );
}

const styles = StyleSheet.create({
  card: { height: fundCardHeight },
  growing: { flexGrow: 1, minHeight: fundCardHeight },
  gain: { color: tone.gain },
  loss: { color: tone.loss },
  mark: { color: tone.blue },
});
