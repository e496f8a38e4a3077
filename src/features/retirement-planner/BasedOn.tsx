/*
 * Lists the figures of a plan as three rows, each leading to the page where they can be changed.
 * entriesOf turns the input into rows with both languages written out, so it needs no hook;
 * BasedOn then picks the language and draws them. Pressing a row records an event and then opens
 * its page. Nothing is changed or kept here.
 */
import { StyleSheet } from 'react-native';
import { go } from '@/navigation/go';
import type { RouteName } from '@/navigation/pages';
import type { RetirementCalculationInput } from '@/services/types';
import { formatMoney, withoutZeros } from '@/shared/formats';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { Row } from '@/ui/Row';
import { radius, size } from '@/ui/theme';
import { plannerEvent } from './events';

const texts = textTable({
  title: ['Based on', 'คำนวณจาก'],
  entered: ['What you have entered', 'ข้อมูลที่ท่านกรอก'],
  personal: ['Personal Information', 'ข้อมูลส่วนบุคคล'],
  fund: ['Provident Fund', 'ข้อมูลกองทุนสำรองเลี้ยงชีพ'],
  investment: ['Investment Amount', 'ข้อมูลการลงทุน'],
});

/** Each page takes the plan by a name of its own. */
type Entry = readonly [page: RouteName, plan: string, element: string, title: TextEntry, note: TextEntry];

/** The figures of a plan, by the page on which each can be changed. */
function entriesOf(input: RetirementCalculationInput): readonly Entry[] {
  const baht = (amount: string | number) => formatMoney(amount, 0);
  // The rate comes as text, and Number keeps only its value, so "5.00" is read as 5.
  const percent = (rate: string) => `${withoutZeros(Number(rate))}%`;
  const { P_Age_Start: now, P_Age_Retire: retirement, P_Age_End: end } = input;
  // The input holds the salary of a year, while the note speaks of a month: 600000 becomes 50000.
  const salary = baht(Number(input.P_Salary_PerYear) / 12);
  const spending = baht(input.P_Want_Use);
  const fund = baht(input.P_PVD_Balance);
  // The member's own rate first, then the employer's; the note names them in the same order.
  const [mine, theirs] = [percent(input.P_CON_MBR_Percent), percent(input.P_CON_EMP_Percent)];
  // Each part is made a number first, since + would join texts: "5000" and "3000" would give
  // "50003000" instead of 8000. The note shows the three as one monthly income.
  const income = baht(Number(input.P_Pension_OTH) + Number(input.P_Pension_SSO) + Number(input.P_Pension_INS));
  const [rmf, more] = [baht(input.P_RMF_Balance), baht(input.P_Annual_Amount)];
  return [
    [
      'SNVLpersonal_info',
      'bodyPart3',
      'Personal Information',
      texts.personal,
      {
        english: `Age ${now}, retiring at ${retirement}, planning until\u00a0${end}\nSalary ${salary}\u00a0THB a month\nRetiring on ${spending}\u00a0THB a month`,
        thai: `อายุ ${now} เกษียณ ${retirement} วางแผนถึง ${end}\u00a0ปี\nเงินเดือน ${salary}\u00a0บาท\nใช้จ่ายเดือนละ ${spending}\u00a0บาทหลังเกษียณ`,
      },
    ],
    [
      'SNVLprovident_fund',
      'bodyPart1',
      'PVD Information',
      texts.fund,
      {
        english: `${fund}\u00a0THB, you pay ${mine}, employer\u00a0${theirs}`,
        thai: `${fund}\u00a0บาท สะสม ${mine} สมทบ ${theirs}`,
      },
    ],
    [
      'SNVLinvestment_amount',
      'bodyPart2',
      'Investment Information',
      texts.investment,
      {
        english: `Income after retirement ${income}\u00a0THB a\u00a0month\nRMF ${rmf}\u00a0THB, ${more} more a\u00a0year`,
        thai: `รายได้เดือนละ ${income}\u00a0บาทหลังเกษียณ\nRMF ${rmf}\u00a0บาท เพิ่มปีละ ${more}\u00a0บาท`,
      },
    ],
  ];
}

/**
 * isOpen changes only the heading; the rows and the pages they lead to stay the same.
 */
interface Props {
  /**
   * Read for the notes and handed on whole, so an opened page also gets the figures that its row
   * does not show.
   */
  input: RetirementCalculationInput;
  /** There is no score of these yet. */
  isOpen?: boolean;
}

/** What a score comes from, so that an outdated plan is noticed, or what waits for one. */
export function BasedOn({ input, isOpen }: Props) {
  const t = useText();
  // Built at each drawing, so the notes follow the input. Its length tells which row is the last.
  const entries = entriesOf(input);
  return (
    <>
      <AppText type="l24" role="heading" style={styles.title}>
        {t(isOpen ? texts.entered : texts.title)}
      </AppText>
      <Card style={styles.card}>
        {entries.map(([page, plan, element, title, note], index) => (
          <Row
            key={page}
            title={t(title)}
            note={t(note)}
            roomy
            last={index === entries.length - 1}
            onPress={() => {
              plannerEvent(element, 'Drop Down');
              // The name of the plan is a computed key: the row of the fund sends { message:
              // 'backToVLScore', bodyPart1: input }. The page and its name therefore have to be
              // changed together in entriesOf.
              go(page, { message: 'backToVLScore', [plan]: input });
            }}
          />
        ))}
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: size(48), marginBottom: size(16) },
  card: { paddingVertical: size(8), borderRadius: radius.sheet },
});
