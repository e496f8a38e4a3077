/*
 * Draws the menu of the four reports and takes the member's registered address along to the page
 * that is pressed. The address is asked for first, and the cards are held back until there is an
 * answer, so that no report is opened while it is still unknown. Each card goes to its route with
 * the same email, which ReportPage later shows for confirmation.
 */
import { StyleSheet, View } from 'react-native';
import invest from '@/assets/pictures/banner-invest';
import investment from '@/assets/pictures/banner-investment';
import plan from '@/assets/pictures/banner-plan';
import statement from '@/assets/pictures/statement';
import { go } from '@/navigation/go';
import { pvdReportPaths } from '@/services/paths/pvdPaths';
import type { ReportEmailRecord } from '@/services/pvd/pvdReports';
import { pvdRequest } from '@/services/pvd/pvdRequest';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { evenLines } from '@/ui/evenLines';
import { GreyPage } from '@/ui/GreyPage';
import { Icon } from '@/ui/Icon';
import { withoutGround } from '@/ui/pictures/Banner';
import { Picture } from '@/ui/pictures/Picture';
import { Ring } from '@/ui/Ring';
import { size, tone } from '@/ui/theme';
import { useAnswer } from '@/ui/useAnswer';
import { useFelt } from '@/ui/useFelt';

const texts = textTable({
  title: ['Provident Fund Report', 'รายงานกองทุนสำรองเลี้ยงชีพ'],
  policy: ['Investment policy', 'การกำหนดสัดส่วนการลงทุน'],
  transactions: ['Financial transaction', 'ประวัติการเคลื่อนไหวทางการเงิน'],
  switching: [
    'Statement of provident fund switching\u00a0/ rebalancing',
    'รายงานการปรับแผนการ\u2060ลงทุนในกองทุนสำรองเลี้ยงชีพ',
  ],
  statement: ['Statement of provident fund', 'ใบรับรอง / ใบ\u2060แจ้ง\u2060ยอดสมาชิกกองทุน\u2060สำรองเลี้ยงชีพ'],
});

/**
 * Each entry is a name, a picture and a route, in the order of the cards. The route is also the
 * key of its card, so it may stand here only once, and `as const` keeps it a literal rather than a
 * plain string.
 */
const reports = [
  [texts.policy, withoutGround(investment), 'Investment_Policy'],
  [texts.transactions, withoutGround(invest), 'Financial_Transaction'],
  [texts.switching, withoutGround(plan), 'Statement_of_Provident_Fund_Switching_Rebalancing'],
  [texts.statement, statement, 'Statement_of_Provident_Fund'],
] as const;

/** Undefined where the fund has none, or could not say: reports can be ordered all the same. */
async function reportAddress() {
  // Number lets the status come as 200 or as "200".
  const { value, data } = await pvdRequest<{ data: ReportEmailRecord }>(pvdReportPaths.address);
  return Number(value) === 200 ? data : undefined;
}

/** The reports that the fund mails to its members. */
export default function Provident_Fund_Report() {
  const t = useText();
  const { answer } = useAnswer('', reportAddress);
  // Only undefined means that the answer is still awaited. A null draws the cards too, and becomes
  // undefined here, since the email handed on is either a record or left out.
  const email = answer ?? undefined;
  return (
    <GreyPage title={t(texts.title)} style={styles.page}>
      {answer === undefined ? (
        <Waits />
      ) : (
        reports.map(([name, picture, page]) => (
          <Card key={page} onPress={() => go(page, { email })} style={styles.report}>
            <Picture of={picture} on="white" width={size(72)} />
            <AppText type="b14" style={styles.name}>
              {evenLines(t(name))}
            </AppText>
            <View style={styles.arrow}>
              <Icon name="right" size={size(24)} color={tone.blue} />
            </View>
          </Card>
        ))
      )}
    </GreyPage>
  );
}

/**
 * The space is taken from the start, while the ring comes only once useFelt says so. As a
 * component of its own it calls the hook only while the wait is on screen, and useFelt stands
 * before && so that it runs at each drawing.
 */
const Waits = () => <View style={styles.waits}>{useFelt() && <Ring size={size(48)} color={tone.deep} />}</View>;

const styles = StyleSheet.create({
  page: { gap: size(8) },
  waits: { alignItems: 'center', marginTop: size(40) },
  report: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    minHeight: size(96),
    paddingVertical: size(8),
  },
  name: { flex: 1 },
  /** Its line, not its box, ends at the column. */
  arrow: { marginRight: size(-8) },
});
