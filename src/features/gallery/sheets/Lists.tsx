/*
 * Shows rows, answer options, fund cards, folding sections and HTML text with sample content in
 * two languages. Texts are picked through t during rendering, so the funds, answers and facts are
 * built anew on each pass and follow the language. Two pieces of local state hold the chosen fund
 * and the chosen answer. The language row is different: it dispatches to the store, so its effect
 * is not confined to this sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import type { Fund } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useLanguage, useText } from '@/store/hooks';
import { changeLanguage } from '@/store/slices/global';
import answerOptions from '@/ui/AnswerOptions';
import { AppText } from '@/ui/AppText';
import { ArticleImage } from '@/ui/CachedImage';
import { Card } from '@/ui/Card';
import { FundCard } from '@/ui/fund/FundCard';
import { HtmlText } from '@/ui/HtmlText';
import { Icon } from '@/ui/Icon';
import { Flag } from '@/ui/pictures/Flag';
import { Facts, Row } from '@/ui/Row';
import { Section } from '@/ui/Section';
import { size, tone } from '@/ui/theme';
import { OnBlue, Part } from '../Part';

/**
 * Pairs hold English first, then Thai. The two HTML samples differ on purpose in what they
 * contain: html has a bold paragraph and bare list items with no list around them, while story has
 * a heading, an ordered list and a link. They go to HtmlText without a kind and with kind article
 * respectively, so a tag removed here is no longer seen in that kind.
 */
const texts = textTable({
  settings: ['App settings', 'ตั้งค่าแอปพลิเคชัน'],
  history: ['Transaction history', 'ประวัติการทำรายการ'],
  language: ['Language', 'ภาษา'],
  funds: ['Mutual Fund Account', 'บัญชีกองทุนรวม'],
  unitholder: ['Unitholder Number: 1100254871', 'เลขที่ผู้ถือหน่วย: 1100254871'],
  provident: ['Provident Fund Account', 'บัญชีกองทุนสำรองเลี้ยงชีพ'],
  member: ['Member Code: 20418', 'รหัสสมาชิก: 20418'],
  article: ['How widely should you spread your money?', 'กระจายการลงทุนแค่ไหนจึงพอดี'],
  question: ['How long will you invest?', 'ท่านต้องการลงทุนนานเท่าใด'],
  short: ['Less than 1 year', 'น้อยกว่า 1 ปี'],
  middle: ['1 to 3 years', '1 ถึง 3 ปี'],
  long: ['3 to 5 years', '3 ถึง 5 ปี'],
  technology: ['Varnel Global Technology Equity', 'วาร์เนล เทคโนโลยีโลก'],
  income: ['Varnel Short-Term Fixed Income', 'วาร์เนล ตราสารหนี้ระยะสั้น'],
  bought: ['THB 50,000.00', '50,000.00 บาท'],
  status: ['Status', 'สถานะ'],
  allotted: ['Allotted', 'จัดสรรแล้ว'],
  effective: ['Effective date', 'วันที่มีผล'],
  fee: ['Fee', 'ค่าธรรมเนียม'],
  performance: ['Fund performance', 'ผลการดำเนินงานกองทุน'],
  holdings: ['Top holdings', 'หลักทรัพย์ที่ลงทุนสูงสุด'],
  html: [
    '<p><b>Before you invest</b></p><li>Read the prospectus</li><li>Know the risk</li>',
    '<p><b>ก่อนตัดสินใจลงทุน</b></p><li>อ่านหนังสือชี้ชวน</li><li>ทำความเข้าใจความเสี่ยง</li>',
  ],
  story: [
    '<h2>Bonds gain first</h2><p>When new bonds pay less, the older ones are worth <b>more</b>.</p><ol><li>Read the <a href="https://example.com">report</a></li><li>Look at your plan</li></ol>',
    '<h2>ตราสารหนี้ได้ประโยชน์ก่อน</h2><p>เมื่อดอกเบี้ยใหม่ต่ำลง ตราสารหนี้เดิมจะมีราคา<b>เพิ่มขึ้น</b></p><ol><li>อ่าน<a href="https://example.com">รายงาน</a></li><li>ทบทวนแผนของท่าน</li></ol>',
  ],
  follows: [
    'What belongs to the section follows at once, without a rule of its own.',
    'เนื้อหาของหัวข้อนี้แสดงต่อทันที โดยไม่มีเส้นคั่น',
  ],
});

export default function Lists() {
  const t = useText();
  // Read beside t because the language row needs the language itself, both to pick its flag and to
  // work out which one to switch to.
  const language = useLanguage();
  const dispatch = useAppDispatch();
  // Holds a fund_no, not a position in the list. It starts at 2, so the second card is drawn as
  // chosen until another is pressed.
  const [chosen, setChosen] = useState<Fund['fund_no']>(2);
  // Fields common to both sample funds. They are spread first below, so whatever a fund states
  // after the spread wins. The map over funds further down uses the same name for its own
  // parameter, which hides this one there.
  const fund = { fund_category: '', risk_level: 4, NAV_EffDate: '2026-12-24' };
  // One return is positive, 8.42, and the other negative, -0.16, so FundCard is seen with both
  // signs for the period returnytd. The numbers in fund_no serve as React keys and as the value
  // compared with chosen, so they must differ.
  const funds: Fund[] = [
    {
      ...fund,
      fund_no: 1,
      fund_code: ['VARNEL GTECH'],
      fund_name: t(texts.technology),
      NAVperUnit: 18.4275,
      returnytd: 8.42,
    },
    {
      ...fund,
      fund_no: 2,
      fund_code: ['VARNEL STFI'],
      fund_name: t(texts.income),
      NAVperUnit: 12.0831,
      returnytd: -0.16,
    },
  ];
  // Keeps the score of an answer rather than its key: '2' is the score of b, so the middle answer
  // is selected at first. The scores are strings, and the starting value has to be one too if it
  // is compared strictly.
  const [years, setYears] = useState<string | number>('2');
  const answers = {
    a: { text: t(texts.short), score: '1' },
    b: { text: t(texts.middle), score: '2' },
    c: { text: t(texts.long), score: '3' },
  };
  // Without as const these would be widened to arrays of strings; with it they stay readonly pairs
  // of label and value. All the card sections share this one list.
  const facts = [
    [t(texts.status), t(texts.allotted)],
    [t(texts.effective), '28-12-2026'],
    [t(texts.fee), '-'],
  ] as const;
  // The flag shows the current language and a press asks for the other: under thai it is th, and
  // pressing dispatches english. answerOptions is called as a plain function, not written as an
  // element, so what it returns lands directly inside the radiogroup. The card sections show three
  // states in turn: open, closed and busy.
  return (
    <>
      <OnBlue>
        <View>
          <Row onBlue icon="gear" title={t(texts.settings)} onPress={() => go('Settings')} />
          <Row onBlue icon="history" title={t(texts.history)} onPress={() => go('TransactionHistory')} />
          <Row
            onBlue
            last
            icon="globe"
            title={t(texts.language)}
            end={<Flag of={language === 'thai' ? 'th' : 'en'} size={size(24)} />}
            onPress={() => dispatch(changeLanguage(language === 'thai' ? 'english' : 'thai'))}
          />
        </View>
      </OnBlue>
      <Part name="Row">
        <Card style={styles.rows}>
          <Row icon="pie" title={t(texts.funds)} note={t(texts.unitholder)} onPress={() => go('Main2')} />
          <Row last icon="umbrella" title={t(texts.provident)} note={t(texts.member)} />
        </Card>
        <View>
          <Row
            picture={<ArticleImage style={styles.picture} />}
            title={t(texts.article)}
            note="18/12/26"
            onPress={() => go('Main2')}
          />
        </View>
      </Part>
      <Part name="AnswerOptions">
        <View role="radiogroup" aria-label={t(texts.question)} style={styles.gap8}>
          {answerOptions({ answers, selectedAnswer: years }, ({ score }) => setYears(score))}
        </View>
      </Part>
      <Part name="FundCard">
        {funds.map((fund) => (
          <FundCard
            key={fund.fund_no}
            fund={fund}
            period="returnytd"
            chosen={fund.fund_no === chosen}
            onPress={() => setChosen(fund.fund_no)}
          />
        ))}
      </Part>
      <Part name="Section" note="card">
        <View style={styles.gap8}>
          <Section
            card
            open
            icon={<Icon name="tick-ring" size={size(24)} color={tone.gain} />}
            title="VARNEL BALINC"
            note={t(texts.bought)}
          >
            <Facts facts={facts} />
          </Section>
          <Section
            card
            icon={<Icon name="clock" size={size(24)} color={tone.risk} />}
            title="VARNEL PROP"
            note={t(texts.bought)}
          >
            <Facts facts={facts} />
          </Section>
          <Section
            card
            busy
            icon={<Icon name="x-ring" size={size(24)} color={tone.loss} />}
            title="VARNEL GTECH"
            note={t(texts.bought)}
          >
            <Facts facts={facts} />
          </Section>
        </View>
      </Part>
      <Part name="Section">
        <View>
          <Section title={t(texts.holdings)}>
            <AppText type="t14" style={styles.grey}>
              {t(texts.follows)}
            </AppText>
          </Section>
          <Section title={t(texts.performance)} open>
            <AppText type="t14" style={styles.grey}>
              {t(texts.follows)}
            </AppText>
          </Section>
        </View>
      </Part>
      <Part name="HtmlText">
        <HtmlText html={t(texts.html)} />
        <HtmlText kind="article" html={t(texts.story)} />
      </Part>
    </>
  );
}

/**
 * The picture box of 98 by 55 is close to 16:9, as 98 × 9 / 16 is about 55.
 */
const styles = StyleSheet.create({
  gap8: { gap: size(8) },
  grey: { color: tone.grey },
  picture: { width: size(98), height: size(55), borderRadius: size(8) },
  rows: { paddingVertical: size(8) },
});
