/*
 * Invites a member to the provident fund's assessment and shows the account that it is for. The
 * route decides where the start button leads: with a `unitholderNo` the fund's own level choice
 * opens and receives the member's data, without one the general assessment does.
 */
import { StyleSheet } from 'react-native';
import { go, pop } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { recordTap } from '@/services/activity';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { getMemberCode } from '@/store/selectors';
import { AppText } from '@/ui/AppText';
import { accountTexts } from '@/ui/account/AccountRow';
import { BluePage } from '@/ui/BluePage';
import { Card } from '@/ui/Card';
import { Actions } from '@/ui/NoticePage';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Risk Assessment', 'กรุณาทำแบบประเมินความเสี่ยง'],
  text: ['Please take risk assessment to get\nstarted', 'กรุณาทำแบบประเมินความเสี่ยงเพื่อเริ่มต้น\nการใช้งาน'],
  start: ['Take risk assessment', 'ทำแบบประเมินความเสี่ยง'],
});

interface Params {
  /** The member code. Without one the general assessment begins. */
  unitholderNo: string;
  userRefno: string;
  memberId: string;
  message: string;
}

const record = (element: string, type?: string) =>
  recordTap({ section: 'new to pvd suitabilities flow', screen: 'new to pvd select unitholder', element, type });

/** Asks a member of the provident fund to take its assessment. */
export default function UnitholderNewRisk({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  // `userRefno` goes on as `resultValue`, the name under which the next pages read it. The page
  // with the questions turns it back into `userRefno` for its requests.
  const { unitholderNo, userRefno: resultValue, memberId, message } = params;
  // Only fills the account line when the route has no number. It has no say in where `start`
  // leads.
  const known = useAppSelector(getMemberCode);
  const leave = () => {
    record('icon chevron left', 'icon');
    pop();
  };
  const start = () => {
    // Returns before `record`, so the general path leaves no 'next' in this flow. Only undefined
    // counts as missing here; an empty string still goes to the fund's assessment.
    if (unitholderNo === undefined) return go('RiskAssessment');
    record('next');
    // The level choice hands these three on unchanged. After saving, `message` picks the result
    // page.
    go('comp_pvd_risk_screen_1', { resultValue, memberId, message });
  };
  return (
    <BluePage
      title={t(texts.title)}
      isForm
      leave={{ onPress: leave }}
      footer={<Actions onBlue action={{ content: t(texts.start), onPress: start }} />}
    >
      <AppText type="t16" style={[styles.words, styles.text]}>
        {t(texts.text)}
      </AppText>
      <Card style={styles.account}>
        <AppText type="b18" style={styles.words}>
          {t(accountTexts.providentFund)}
        </AppText>
        <AppText type="t14" style={styles.words}>
          {t(accountTexts.member) + (unitholderNo || known || '-')}
        </AppText>
      </Card>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  words: { color: tone.white },
  text: { marginTop: size(8) },
  account: { gap: size(8), marginTop: size(24), padding: size(24), backgroundColor: tone.deep },
});
