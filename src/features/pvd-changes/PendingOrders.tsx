import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import type { MoneySelection, PlanOrder, PvdOrderRow } from '@/services/pvd/pvdChanges';
import { listed, momentOf } from '@/services/pvd/pvdOrders';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { CancelOrder } from '@/ui/pvd/CancelOrder';
import { MemberPage } from '@/ui/pvd/MemberPage';
import { Orders } from '@/ui/pvd/Orders';
import { Facts } from '@/ui/Row';
import { size, tone } from '@/ui/theme';
import { useFresh } from '@/ui/useFresh';
import type { Continuation } from './blocked';
import { switchings } from './plans';
import { nameOf } from './texts';

const texts = textTable({
  title: ['Pending Transaction', 'รายการที่รอดำเนินการ'],
  number: ['Transaction Number', 'เลขที่รายการ'],
  fund: ['Fund', 'กองทุน'],
  kind: ['Order', 'รายการ'],
  date: ['Transaction Date', 'วันที่ทำรายการ'],
});

/** The kinds of orders that can be in the way, and how each is asked for. */
const inquiries = {
  plan: { path: pvdChangePaths.rebalance.inquiryRebalanceAndReallocate_Pending, list: 'inqRebalanceDetails' },
  allocation: {
    path: pvdChangePaths.contributionAllocation.inquiryChangeContributionAllocation_Pending,
    list: 'changeContributionAllocationDetails',
  },
  transfer: { path: pvdChangePaths.switchingFund.inquirySwitchingFund_Pending, list: 'inqSwitchingFundDetails' },
} as const;

type Params = Partial<{
  /** On the way to another plan: which money is to be switched, or which orders block that. */
  transType: string;
  fund_No: number;
  /** On the other ways: what met the order, and what it goes on with. */
  fromPage: string;
  dataToContinue: Continuation;
}>;

const one = 'PVD_Change_Investment_Single_Transaction_Pending';
const several = 'PVD_Change_Investment_Multiple_Transaction_Pending';

/** What is asked, and how the code is asked for that takes an order back. */
function askedBy(name: string, { transType = '', fund_No, fromPage = '', dataToContinue }: Params) {
  if (name === one || name === several) {
    const blockedBy = name === one ? transType : switchings[transType as MoneySelection]?.blockedBy;
    return {
      kind: 'plan',
      fields: { transType: blockedBy ?? '', fund_No },
      cancel: (transNo: string) => ({
        message: `PVD_Change_Investment_Cancel_${name === one ? 'Single' : 'Multiple'}_Fund`,
        otherData: { transNo },
      }),
    } as const;
  }
  const isTransfer = fromPage === 'PVD_Change_Investment_Transfer_step_1';
  const isAllocation = /_(Cancel|contribution_allocation)$/.test(fromPage);
  const kind = isTransfer ? 'transfer' : isAllocation ? 'allocation' : 'plan';
  const ofPlan = { transType: 'A', fund_No: dataToContinue?.fund_No };
  return {
    kind,
    fields: { plan: ofPlan, allocation: {}, transfer: { transType: 'S' } }[kind],
    cancel: (transNo: string) => ({
      message: fromPage,
      otherMessage: fromPage,
      data_changeInvestment: { transNo },
      otherData: dataToContinue,
    }),
  } as const;
}

type Pending = PvdOrderRow & Partial<Pick<PlanOrder, `${'changeMoneySelectionDesc' | 'fund_Name'}_${'TH' | 'EN'}`>>;

/** The orders that are in the way of another one. The first can be taken back. The name of the page tells who asks. */
export default function PendingOrders({ route: { params } }: PageProps<Params>) {
  const t = useText();
  const { name } = useRoute();
  const { kind, fields, cancel } = askedBy(name, params ?? {});
  const { path, list } = inquiries[kind];
  const { answer: orders, retry } = useFresh(`${kind} ${JSON.stringify(fields)}`, () =>
    listed<Pending>(path, fields, list),
  );
  return (
    <MemberPage>
      <AppText type="b20" role="heading" style={styles.title}>
        {t(texts.title)}
      </AppText>
      <Orders known={orders} retry={retry}>
        {(order, index) => (
          <Card style={styles.card}>
            <Facts
              large
              facts={[
                [t(texts.number), order.transNo],
                // Each fund can have one of the same kind.
                ...(name !== one && order.fund_Name_EN ? [[t(texts.fund), t(nameOf(order)), 'name'] as const] : []),
                [
                  t(texts.kind),
                  t({
                    english: order.changeMoneySelectionDesc_EN ?? order.transTypeDesc_EN,
                    thai: order.changeMoneySelectionDesc_TH ?? order.transTypeDesc_TH,
                  }),
                ],
                [t(texts.date), momentOf(order)],
              ]}
            />
            {index === 0 && <CancelOrder onConfirm={() => push('OTP_Transaction', cancel(order.transNo))} />}
          </Card>
        )}
      </Orders>
    </MemberPage>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: size(24), color: tone.white },
  card: { paddingVertical: size(24) },
});
