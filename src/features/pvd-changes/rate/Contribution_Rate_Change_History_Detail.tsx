/*
 * Shows a single order to change the contribution rate, taken whole from the route parameters,
 * with its state, its dates and both rates. While the order is pending a cancel control stands
 * below the facts, and confirming it opens the OTP page. Nothing is fetched or cancelled here, so
 * the facts are as current as the order that was handed in.
 */
import { StyleSheet } from 'react-native';
import { push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { RateOrder } from '@/services/pvdChanges';
import { isPending } from '@/services/pvdOrders';
import { dayInDigits } from '@/shared/dates';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { CancelOrder } from '@/ui/pvd/CancelOrder';
import { MemberPage } from '@/ui/pvd/MemberPage';
import { StateTag } from '@/ui/pvd/OrderCard';
import { Facts } from '@/ui/Row';
import { size, tone } from '@/ui/theme';
import { inPercent, leaveHistory, type Origin } from './history';

const page = 'Contribution_Rate_Change_History_Detail';

const texts = textTable({
  status: ['Status', 'สถานะ'],
  date: ['Transaction Date', 'วันที่ดำเนินการ'],
  effectiveDate: ['Effective Date', 'วันที่มีผล'],
  currentRate: ['Current Rate', 'อัตราเงินสะสมเก่า'],
  newRate: ['New Rate', 'อัตราเงินสะสมใหม่'],
});

/** One change of the rate. As long as it waits it can be taken back. */
export default function Contribution_Rate_Change_History_Detail({
  route: { params },
}: PageProps<Origin & { param: RateOrder }>) {
  const t = useText();
  const { param: order, fromPage, otherData } = params ?? {};
  // Opened without an order, the page stays an empty frame. The return stands after useText, so
  // the hook runs on each render whichever way the page goes.
  if (!order) return <MemberPage />;
  const { transNo, transDate, effectivedate, currentRate, newRate } = order;
  // Only the transaction number identifies what is taken back. The name of this page goes along as
  // message, while fromPage travels as otherMessage and otherData unchanged, so the place where
  // the member began is not lost on the way.
  const cancel = () =>
    push('OTP_Transaction', {
      message: page,
      data_changeInvestment: { transNo },
      otherMessage: fromPage,
      otherData,
    });
  return (
    <MemberPage onLeave={leaveHistory(fromPage)}>
      <Card style={styles.card}>
        <Facts
          large
          facts={[
            [t(texts.status), <StateTag key="status" {...order} />],
            [t(texts.date), dayInDigits(transDate)],
            [t(texts.effectiveDate), dayInDigits(effectivedate)],
            [t(texts.currentRate), inPercent(currentRate)],
            [
              t(texts.newRate),
              <AppText key="new" type="b20" style={{ color: tone.deep }}>
                {inPercent(newRate)}
              </AppText>,
            ],
          ]}
        />
        {isPending(order) && <CancelOrder onConfirm={cancel} />}
      </Card>
    </MemberPage>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: size(24) } });
