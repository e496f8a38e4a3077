import { ScrollView, StyleSheet, View } from 'react-native';
import type { HeldFund } from '@/services/types';
import { fundWithoutPlans } from '@/shared/appConstants';
import type { TextEntry } from '@/shared/language';
import { mapFundCard } from '@/shared/texts/funds';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { FundActionButtons } from '@/ui/fund/FundActionButtons';
import { StatusPill } from '@/ui/fund/StatusIndicatorLabel';
import { Icon } from '@/ui/Icon';
import { useCompletion } from '@/ui/kyc/useCompletion';
import { Sheet } from '@/ui/Sheet';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { type Position, PositionDetails } from './Position';
import { type Order, startOrder } from './startOrder';

const close = { english: 'Close', thai: 'ปิด' };

/** What can't be done with a fund, by whether it can be bought, sold and switched. */
const remarks = textTable({
  'no yes yes': ['Buy of {code} is unavailable.', '*กองทุน {code} ยังไม่เปิดให้ซื้อกองทุนได้'],
  'yes no yes': ['Redemption of {code} is unavailable.', '*กองทุน {code} ยังไม่เปิดให้ขายกองทุนได้'],
  'yes yes no': ['Switching of {code} is unavailable.', '*กองทุน {code} ยังไม่เปิดให้สับเปลี่ยนกองทุนได้'],
  'yes no no': ['Redemption and switching of {code} are unavailable.', '*กองทุน {code} ยังไม่เปิดให้ขายและสับเปลี่ยนกองทุนได้'],
  'no no yes': ['Buy and Redemption of {code} are unavailable.', '*กองทุน {code} ยังไม่เปิดให้ซื้อและขายกองทุนได้'],
  'no yes no': ['Buy and Swithcing of {code} are unavailable.', '*กองทุน {code} ยังไม่เปิดให้ซื้อและสับเปลี่ยนกองทุนได้'],
  'no no no': [
    'Transaction via mobile application of {code} is unavailable.',
    '*กองทุน {code} ยังไม่สามารถทำรายการ Mobile App ได้',
  ],
});

function remarkOn({ can_buy, can_redeem, can_switch, fund_code }: HeldFund, t: (entry: TextEntry) => string) {
  const able = [can_buy, can_redeem, can_switch].map((can) => (can === true ? 'yes' : 'no')).join(' ');
  const remark = (remarks as Partial<Record<string, TextEntry>>)[able];
  return remark && t(remark).replace('{code}', fund_code[0] ?? '');
}

interface Props extends Position {
  visible: boolean;
  onClose: () => void;
}

/** The orders that can be placed on a held fund, and why others can't. */
export function OrderSheet({ visible, onClose, ...position }: Props) {
  const t = useText();
  const { fund, holding } = position;
  const title = t(mapFundCard.fundCard_transaction);
  const remark = remarkOn(fund, t);
  const takesPlans = fund.fund_code[0] !== fundWithoutPlans;
  const completion = useCompletion();
  const start = (order: Order): Promise<void> =>
    startOrder(order, fund, () => completion.start(undefined, () => start(order)));
  const order = (name: Order) => () => {
    onClose();
    start(name);
  };
  // The accounts that it can be debited from are asked for first.
  const plan = useWork(() => start('Plan').finally(onClose));
  return (
    <>
      {completion.view}
      <Sheet visible={visible} onClose={onClose} label={title}>
        <View style={styles.head}>
          <AppText type="b18" role="heading">
            {title}
          </AppText>
          <TapArea label={t(close)} hitSlop={size(12)} onPress={onClose} style={styles.close}>
            <Icon name="x" color={tone.border} />
          </TapArea>
        </View>
        <ScrollView style={styles.body} bounces={false}>
          <PositionDetails {...position} isWhole />
          <View style={styles.orders}>
            <FundActionButtons
              fromDashboard
              fund={fund}
              marketValue={holding.amount}
              onTopUpPress={order('TopUp')}
              onRedeemPress={order('Redeem')}
              onSwitchPress={order('Switch')}
            />
            {remark && (
              <AppText type="t10" style={{ color: tone.loss }}>
                {remark}
              </AppText>
            )}
            <TapArea disabled={!takesPlans} hitSlop={size(8)} onPress={plan.start} style={styles.plan}>
              <StatusPill label="Regular savings plan" canBuy={takesPlans} busy={plan.waits} />
            </TapArea>
          </View>
        </ScrollView>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: size(16),
    paddingBottom: size(16),
    borderBottomWidth: 1,
    borderBottomColor: tone.border,
  },
  /** The line of the cross, not its box, ends at the column. */
  close: { marginRight: size(-6) },
  body: { flexGrow: 0 },
  orders: { gap: size(16), marginTop: size(24), paddingBottom: size(8) },
  plan: { alignSelf: 'center' },
});
