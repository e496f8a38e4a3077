import { StyleSheet, View } from 'react-native';
import type { HeldLine } from '@/services/types';
import { knownMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { FundHead } from '@/ui/fund/FundSummary';
import { size, tone } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';
import { heldCard } from './HeldFundCard';
import { Labelled, MarketValue, Pair, Share } from './Position';

const texts = textTable({
  share: ['Investment Proportion', 'สัดส่วนการลงทุนในพอร์ต'],
  asOf: ['As of', 'ราคา ณ'],
  earnings: ['Earnings (THB)', 'ผลประโยชน์ (บาท)'],
  value: ['Market Value (THB)', 'มูลค่าปัจจุบัน (บาท)'],
  member: ['Member’s Capital (THB)', 'เงินต้นส่วนของสมาชิก (บาท)'],
  company: ['Company’s Capital (THB)', 'เงินต้นส่วนของนายจ้าง (บาท)'],
  more: ['More details', 'รายละเอียดเพิ่มเติม'],
  less: ['See Less', 'ย่อรายละเอียด'],
});

interface Props {
  line: HeldLine;
  /** The main fund that holds it, where there are several. */
  fund?: string;
  /** Of the fund's part in the chart. */
  color: string;
  /** Of the whole portfolio, in percent. */
  share?: number;
  /** The day of its price. */
  date?: string;
  isOpen: boolean;
  onTurn: () => void;
}

/** What lies in one sub-fund, and what it has earned. Opened it tells who has paid how much. */
export function SubFundCard({ line, fund, color, share, date = '-', isOpen, onTurn }: Props) {
  const t = useText();
  const { totalBnfAmt: earned } = line;
  const hasGained = earned !== null && earned >= 0;
  return (
    <View style={heldCard}>
      {fund && (
        <AppText type="b14" style={{ color: tone.grey }}>
          {fund}
        </AppText>
      )}
      <AppText type="l24" role="heading">
        {t({ english: line.subFund_Name_EN, thai: line.subFund_Name_TH })}
      </AppText>
      <View style={styles.head}>
        <FundHead
          code={line.subFund_Code}
          tags={
            <AppText type="t12" style={{ color: tone.grey }}>
              {t(texts.share)}
            </AppText>
          }
          nav={knownMoney(line.navPerUnit, 4)}
          date={date}
          dateWords={texts.asOf}
        />
      </View>
      <Share color={color} ratio={share} />
      <Pair>
        <Labelled label={t(texts.earnings)}>
          <AppText type="b20" style={{ color: hasGained ? tone.gain : earned < 0 ? tone.loss : tone.ink }}>
            {`${hasGained ? '+' : ''}${knownMoney(earned)}`}
          </AppText>
        </Labelled>
        <Labelled end label={t(texts.value)}>
          <MarketValue>{knownMoney(line.totalPrnAmt)}</MarketValue>
        </Labelled>
      </Pair>
      {isOpen && (
        <Pair>
          <Labelled label={t(texts.member)}>
            <AppText type="b16">{knownMoney(line.prnCollectTotal)}</AppText>
          </Labelled>
          <Labelled end label={t(texts.company)}>
            <AppText type="b16">{knownMoney(line.prnContribTotal)}</AppText>
          </Labelled>
        </Pair>
      )}
      <WordsButton
        type="t12"
        color={tone.grey}
        content={t(isOpen ? texts.less : texts.more)}
        aria-expanded={isOpen}
        onPress={onTurn}
        style={styles.more}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { marginTop: size(8) },
  more: { alignSelf: 'center', marginTop: size(4), paddingHorizontal: size(16) },
});
