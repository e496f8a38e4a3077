/*
 * Draws one fund of the cart with its amount and, where the page allows it, the buttons and
 * dialogs that edit or remove it. Changes go straight to the store: `changeAmount` writes the new
 * amount first and takes it back if the order service objects, and `remove` reports the fund
 * before it leaves the cart. The card itself keeps just which dialog is open and the last refusal.
 * `Day` reads the order day from the store, where the request of `useOrderDays` is expected to
 * have put it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import deleted from '@/assets/pictures/notice-deleted';
import { isFromPortfolio, noteOrigin, reportFund } from '@/services/orders/fundReports';
import { objectionTo } from '@/services/orders/orderCheck';
import type { Id } from '@/services/types';
import { dayInDigits } from '@/shared/dates';
import { formatMoney } from '@/shared/formats';
import { CheckIsIpoFund } from '@/shared/fundDates';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppSelector, useText } from '@/store/hooks';
import { getUnitholderId } from '@/store/selectors';
import {
  type CartItem,
  changeFundAmount,
  refreshRemoteCart,
  removeTransactionDetails,
  unselectFund,
} from '@/store/slices/dashboard';
import { AppText } from '../AppText';
import { Dialog } from '../Dialog';
import { FundSummary } from '../fund/FundSummary';
import { PrimaryButton } from '../PrimaryButton';
import { Picture } from '../pictures/Picture';
import { TapCard } from '../TapCard';
import { figureLine, size, tone } from '../theme';
import { AmountEditor } from './AmountEditor';
import { AmountLimitDialog } from './AmountLimitDialog';
import cartCardStyles from './cartCardStyles';

/**
 * `removing` and `fromAccount` are pieces of one message, with the fund's code, its name and the
 * unitholder number set between and after them. Their line breaks and closing blanks belong to
 * that message.
 */
const texts = textTable({
  amount: ['Amount', 'จำนวนเงินลงทุน'],
  day: ['Effective date', 'วันที่มีผล'],
  thb: ['THB', 'บาท'],
  remove: ['Delete Fund', 'ลบกองทุน'],
  edit: ['Edit amount', 'แก้ไขจำนวนเงิน'],
  removal: ['Delete fund', 'นำกองทุนออกจากตะกร้า'],
  removing: ['You’re removing ', 'ท่านกำลังนำกองทุน\n'],
  fromAccount: ['\nfrom Mutual Fund account\nUnitholder Number: ', '\nออกจากตะกร้าของ บัญชีกองทุนรวม\nเลขผู้ถือหน่วยลงทุน : '],
  ok: ['Ok', 'ตกลง'],
  cancel: ['Cancel', 'ยกเลิก'],
});

/** Every fund begins at this price. */
const offeringPrice = 10;

/**
 * The report comes first because it needs to know where the fund came from, and `noteOrigin`
 * changes that note at the end. The fund stays in the cart until `isFromPortfolio` has answered;
 * if that rejects, none of the later steps run.
 */
async function remove(fund: CartItem) {
  reportFund('remove_from_cart', fund, fund.amount, await isFromPortfolio(fund));
  store.dispatch(unselectFund(fund.fund_no));
  store.dispatch(removeTransactionDetails());
  store.dispatch(refreshRemoteCart());
  await noteOrigin(fund, false);
}

/**
 * Reads the store itself and not a value from a render, so that it is still right after an await.
 * Undefined once the fund has left the cart.
 */
const amountNow = (fundNo: Id) =>
  store.getState().dashboardReducer.selectedFunds.find(({ fund_no }) => fund_no === fundNo)?.amount;

/** Stores the amount at once and has it looked at. One that the service is against gives way to the one before. */
async function changeAmount({ fund_no, amount: before }: CartItem, amount: number) {
  // Say 1000 becomes 5000 and the service objects. If the cart still holds 5000, it goes back to
  // 1000 and the reason is returned. If the customer has meanwhile entered 3000 or removed the
  // fund, the answer is out of date: nothing is put back and nothing is told. An empty reason is a
  // refusal too, hence the comparison with undefined.
  store.dispatch(changeFundAmount(fund_no, amount));
  const reason = await objectionTo(fund_no, amount);
  if (reason === undefined || amountNow(fund_no) !== amount) return undefined;
  store.dispatch(changeFundAmount(fund_no, before));
  return reason;
}

interface Props {
  fund: CartItem;
  /** Why the order service has refused the fund. */
  error?: string;
  /** On the confirmation nothing changes any more. */
  screen?: 'confirm';
  /** Also tells when the fund would be bought. */
  showsDay?: boolean;
  /** The amount has been changed or the fund removed. */
  onChanged?: (fundNo: Id) => void;
  /** Where the fund's own page changes it: the whole card leads there, and has no buttons. */
  onPress?: () => void;
}

/** A fund in the cart with its amount, and what changes either. */
export function ConfirmFundCard({ fund, error, screen, showsDay, onChanged, onPress }: Props) {
  const t = useText();
  const unitholderId = useAppSelector(getUnitholderId) ?? '';
  // One state for both dialogs, so that they can't be open together.
  const [asks, setAsks] = useState<'edit' | 'remove'>();
  // Kept apart from `asks`, since the refusal arrives after the editor has closed. An empty text
  // also opens `AmountLimitDialog`, which then shows its own sentence.
  const [refusal, setRefusal] = useState<string>();
  const close = () => setAsks(undefined);
  // The first code stands for the fund in the labels and the removal text; an empty list gives an
  // empty text.
  const [code = ''] = fund.fund_code;
  // Matters only together with `onPress`: the summary then shows the offering price and no price
  // date.
  const isOffered = CheckIsIpoFund(fund.ipo_started_date, fund.ipo_ended_date);
  // The editor doesn't wait for this: it closes as soon as the new amount is in the store. When
  // the refusal shows, two seconds after the service's answer, the old amount is already back on
  // the card.
  const edit = async (amount: number) => {
    onChanged?.(fund.fund_no);
    const reason = await changeAmount(fund, amount);
    if (reason !== undefined) setTimeout(() => setRefusal(reason), 2000);
  };
  // `remove` isn't awaited, so the dialog is gone and `onChanged` has been called while the fund
  // is still in the cart.
  const confirmRemoval = () => {
    close();
    onChanged?.(fund.fund_no);
    remove(fund);
  };
  return (
    <TapCard onPress={onPress} style={[cartCardStyles.fund, error !== undefined && confirmFundCardStyles.wrong]}>
      {error && (
        <AppText type="t14" role="alert" style={confirmFundCardStyles.error}>
          {error}
        </AppText>
      )}
      <FundSummary fund={onPress && isOffered ? { ...fund, NAVperUnit: offeringPrice, NAV_EffDate: '' } : fund} />
      <View style={cartCardStyles.amount}>
        <AppText type="t12" style={confirmFundCardStyles.label}>
          {t(texts.amount)}
        </AppText>
        <AppText type="b20" style={figureLine.figure}>
          {`${formatMoney(fund.amount)} ${t(texts.thb)}`}
        </AppText>
      </View>
      {showsDay && <Day fundNo={fund.fund_no} />}
      {screen !== 'confirm' && !onPress && (
        <>
          <View style={confirmFundCardStyles.pair}>
            <PrimaryButton
              kind="smallOutline"
              content={t(texts.remove)}
              label={`${t(texts.remove)} ${code}`}
              onPress={() => setAsks('remove')}
              style={confirmFundCardStyles.half}
            />
            <PrimaryButton
              kind="small"
              content={t(texts.edit)}
              label={`${t(texts.edit)} ${code}`}
              onPress={() => setAsks('edit')}
              style={confirmFundCardStyles.half}
            />
          </View>
          <AmountEditor visible={asks === 'edit'} fund={fund} onChange={edit} onClose={close} />
          <Dialog
            visible={asks === 'remove'}
            onClose={close}
            picture={<Picture of={deleted} on="white" width={size(120)} />}
            title={t(texts.removal)}
            text={`${t(texts.removing)}${code}\n${fund.fund_name}${t(texts.fromAccount)}${unitholderId}`}
            actions={
              <>
                <PrimaryButton content={t(texts.ok)} onPress={confirmRemoval} />
                <PrimaryButton kind="outline" content={t(texts.cancel)} onPress={close} />
              </>
            }
          />
          <AmountLimitDialog reason={refusal} onClose={() => setRefusal(undefined)} />
        </>
      )}
    </TapCard>
  );
}

/** When the fund would be bought, or why it can't be now. */
function Day({ fundNo }: { fundNo: Id }) {
  const t = useText();
  // Three cases: no entry yet shows the dots, an entry with `refusal` shows that text in the
  // colour of a loss, and one with `day` shows the date.
  const known = useAppSelector((state) => state.dashboardReducer.orderDays[fundNo]);
  const refusal = known && 'refusal' in known ? known.refusal : undefined;
  return (
    <View style={confirmFundCardStyles.day}>
      <AppText type="t12" style={confirmFundCardStyles.label}>
        {t(texts.day)}
      </AppText>
      <AppText type="b14" style={[confirmFundCardStyles.when, refusal !== undefined && { color: tone.loss }]}>
        {refusal ?? (known && 'day' in known ? dayInDigits(known.day) : '…')}
      </AppText>
    </View>
  );
}

/**
 * The frame of `wrong` is an inset shadow and not a border, so the content doesn't move when an
 * error appears. An empty error draws the frame without a line of text.
 */
export const confirmFundCardStyles = StyleSheet.create({
  wrong: { boxShadow: `inset 0 0 0 3px ${tone.loss}` },
  error: { marginBottom: size(8), color: tone.loss },
  label: { ...figureLine.label, color: tone.grey },
  day: { ...figureLine.line, marginTop: size(4) },
  when: figureLine.figure,
  pair: { flexDirection: 'row', gap: size(8), marginTop: size(8) },
  half: { flex: 1, paddingHorizontal: size(8) },
});
