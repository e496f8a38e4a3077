/*
 * Holds a table that tells, by page name, how each change of a membership can end: what is shown,
 * what is said and where the button leads. Three builders give the common shapes of receipt,
 * failure and cancellation, and some entries spread such a shape and replace single fields. What
 * depends on the case is left to functions, which get the Given of that ending and choose by its
 * fromPage, flags or reasons. No state is kept, and navigation happens only when onOk is called.
 */
import refused from '@/assets/pictures/notice-refused';
import success from '@/assets/pictures/notice-success';
import { back, go, goToTab } from '@/navigation/go';
import type { RateSchedule } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { blocked, type Continuation } from './blocked';

/** What a result is told with. */
export type Given = Partial<{
  effectiveDate: string;
  /** Of a transfer: what it has changed besides. */
  change_Contribution_Allocation: 'Y' | 'N';
  /**
   * Both flags are compared with 'Y', so a missing one counts like 'N'.
   */
  changeReallocate_Plan: 'Y' | 'N';
  /** Where it began, or which page had met the order that was cancelled. */
  fromPage: string;
  /**
   * Not read in this table, only handed on to the history of rates after a new rate was ordered.
   */
  otherData: RateSchedule;
  dataToContinue: Continuation;
  /** Why the fund has refused, in one of two spellings. */
  errorDetails: Reasons;
  /** The same, for the pages of the histories. */
  message: Reasons;
}>;
/**
 * Each key may be missing. The template spells out four descriptions: resultDesc_TH,
 * resultDesc_EN, errorDesc_TH and errorDesc_EN.
 */
type Reasons = Partial<
  Record<'resultSatus' | `${'resultDesc' | 'errorDesc'}_${'TH' | 'EN'}`, string> & { errorDetails: object[] }
>;

export interface Result {
  picture: string;
  title: TextEntry;
  /** One or more statements. */
  says: (given: Given) => readonly TextEntry[];
  /** It is the receipt of an order: the day from which it counts stands under each statement, with this label. */
  from?: TextEntry;
  button: TextEntry;
  /** Where a cancelled order was in the way of a wizard, that goes on instead. */
  onOk: (given: Given) => void;
}

/**
 * Each pair is English first, then Thai. Entries that look like doubles differ in one language:
 * switched and switchedToo share their English but not their Thai, cancelled and
 * cancelledInHistory the reverse. Merging them would change what members read.
 */
const texts = textTable({
  ok: ['Ok', 'ตกลง'],
  overview: ['Back to investment overview', 'ไปยังภาพรวมการลงทุน'],
  success: ['Success', 'ทำรายการสำเร็จ'],
  from: ['Effective Date', 'วันที่มีผล'],
  fromOfRate: ['Effective date', 'วันที่มีผล'],
  view: ['Please click “Ok”\nto view your order', 'กรุณากด ตกลง\nเพื่อตรวจสอบการทำรายการของท่าน'],
  switched: ['You have switched investment plan.', 'ท่านได้ทำรายการสับเปลี่ยนแผนการลงทุน\nสำเร็จแล้ว'],
  allocated: ['You have specified contribution\nallocation.', 'ท่านได้ทำรายการกําหนดสัดส่วน\nเงินเข้ากองทุนสำเร็จแล้ว'],
  switchedToo: ['You have switched investment plan.', 'ท่านได้สับเปลี่ยนแผนการลงทุน\nสำเร็จแล้ว'],
  transferred: ['You have transferred between funds.', 'ท่านได้โอนย้ายเงินระหว่างกองทุน\nสำเร็จแล้ว'],
  allocatedToo: ['You have specified contribution\nallocation.', 'ท่านได้กำหนดสัดส่วนเงินเข้ากองทุน\nสำเร็จแล้ว'],
  failed: ['Transaction is failed.', 'ทำรายการไม่สำเร็จ'],
  tryAgain: ['We are unable to proceed your\ntransaction, please try again.', 'กรุณาทำรายการใหม่อีกครั้ง'],
  rateFailed: ['Transaction is failed', 'ทำรายการไม่สำเร็จ'],
  rateTryAgain: [
    'We are unable to process your \ntransaction,please try again.',
    'รายการไม่สำเร็จ \nกรุณาทำรายการใหม่อีกครั้ง',
  ],
  cancelledInHistory: ['Cancelled', 'ยกเลิก\nรายการสำเร็จ'],
  cancelled: ['Canceled', 'ยกเลิก\nรายการสำเร็จ'],
  switchOn: ['Please click “Ok” \nto switch the investment plan', 'กรุณากด ตกลง เพื่อ \nเปลี่ยนแผนการลงทุนต่อ'],
  allocateOn: [
    'Please click “Ok”\nto specify other contribution allocation.',
    'กรุณากด ตกลง เพื่อ\nกำหนดสัดส่วนเงินเข้ากองทุนต่อ',
  ],
  transferOn: ['Please click “Ok”\nto switch the investment plan.', 'กรุณากด ตกลง เพื่อ\nสับเปลี่ยนแผนการลงทุนต่อ'],
});

/**
 * Serves both as a target and as the value that fromPage is compared with, so it has to equal the
 * name that the entry page sends.
 */
const rateEntry = 'PVD_deposit_rate';
const rateHistory = 'Contribution_Rate_Change_History';
/**
 * Tells apart two ways that share the endings for several funds: coming from this page, the member
 * is led on to the allocation instead of the switching.
 */
const allocationMenu = 'PVD_Change_Investment_Specify_Contribution_Allocation_Cancel';
/**
 * Has to stand above results, as do the builders: they run while the table is being built, and
 * this function is handed to them by value.
 */
const toPortfolio = () => goToTab('Portfolio');

/**
 * The statements are fixed when the table is built, so says ignores its argument. An entry whose
 * words depend on the case has to replace says, as the transfer does.
 */
const receipt = (...statements: TextEntry[]): Result => ({
  picture: success,
  title: texts.success,
  says: () => statements,
  from: texts.from,
  button: texts.overview,
  onOk: toPortfolio,
});

/** The reason of the fund, or the request to try again. */
function reasonsIn({ errorDetails = {} }: Given): readonly TextEntry[] {
  // A refusal without a status counts as 'ERR', so its descriptions are still shown. With any
  // other status they are held back and the member is asked to try again.
  const { resultSatus = 'ERR', resultDesc_EN, resultDesc_TH, errorDesc_EN, errorDesc_TH } = errorDetails;
  // The operator is || and not ??, so an empty resultDesc also gives way to errorDesc. The choice
  // is made for each language by itself.
  const [english, thai] = [resultDesc_EN || errorDesc_EN, resultDesc_TH || errorDesc_TH];
  const isSaid = resultSatus === 'ERR' && (english || thai);
  // A language without a reason borrows that of the other: with only errorDesc_EN 'Why', both
  // texts read 'Why'.
  return [isSaid ? { english: english || thai || '', thai: thai || english || '' } : texts.tryAgain];
}
/**
 * Without a says of its own, a failure gives the reasons of the fund from errorDetails. There is
 * no from label, since nothing was ordered that could take effect.
 */
const failure = (onOk: Result['onOk'], says: Result['says'] = reasonsIn): Result => ({
  picture: refused,
  title: texts.failed,
  says,
  button: texts.ok,
  onOk,
});

const cancellation = (onOk: Result['onOk'], says: Result['says'], title = texts.cancelled): Result => ({
  picture: success,
  title,
  says,
  button: texts.ok,
  onOk,
});

/** What was taken back, or not, from a history leads back there. */
const cancelledIn = (history: 'Switching_History' | 'Contribution_Allocation_History') =>
  cancellation(
    () => go(history),
    () => [texts.view],
    texts.cancelledInHistory,
  );
/**
 * These pages get their reasons as message, which is moved to errorDetails for reasonsIn. The
 * status is set before the spread, so one in message wins; where message has none, the default
 * 'ERR' of reasonsIn does not step in.
 */
const notCancelledIn = (history: 'Switching_History' | 'Contribution_Allocation_History') =>
  failure(
    () => go(history),
    ({ message }) => reasonsIn({ errorDetails: { resultSatus: '', ...message } }),
  );

/** How each change of a membership can end, by the name of its page. */
export const results = {
  PVD_complete_deposit_rate: {
    ...receipt(texts.view),
    from: texts.fromOfRate,
    button: texts.ok,
    onOk: ({ fromPage, otherData }) => go(rateHistory, { fromPage, otherData }),
  },
  errorTransactionChangeCon: { ...failure(toPortfolio, () => [texts.rateTryAgain]), title: texts.rateFailed },
  Contribution_Rate_Change_History_Success: cancellation(
    ({ fromPage, dataToContinue }) => {
      // The rate way puts its schedule where the other ways put a Continuation. The cast goes
      // through unknown, so the compiler does not check that the two agree.
      const data = dataToContinue as unknown as RateSchedule;
      // Only a cancellation that began at the rate entry goes on there, with the schedule it
      // needs. Any other origin ends in the history, which gets no parameters.
      if (fromPage === rateEntry) go(rateEntry, { data, fromPage, otherData: data });
      else go(rateHistory);
    },
    () => [texts.view],
    texts.cancelledInHistory,
  ),
  Contribution_Rate_Change_History_Fail: failure(({ fromPage }) =>
    fromPage === rateEntry ? toPortfolio() : go(rateHistory),
  ),

  PVD_Change_Investment_Single_Transaction_Success: receipt(texts.switched),
  PVD_Change_Investment_Multiple_Transaction_Success: receipt(texts.switched),
  // What could not be done, or not be cancelled, lies below.
  PVD_Change_Investment_Single_Transaction_Fail: failure(back, () => [texts.tryAgain]),
  PVD_Change_Investment_Multiple_Transaction_Fail: failure(({ fromPage }) =>
    fromPage === allocationMenu
      ? go('PVD_Change_Investment_Specify_Contribution_Allocation_Pending')
      : go('PVD_Change_Investment_Multiple_Manage_Investment'),
  ),
  PVD_Change_Investment_Single_Cancel_Success: cancellation(
    () => go('PVD_Change_Investment_Single_step_1'),
    () => [texts.switchOn],
  ),
  PVD_Change_Investment_Multiple_Cancel_Success: cancellation(
    () => go('PVD_Change_Investment_Multiple_Manage_Investment'),
    ({ fromPage }) => [fromPage === allocationMenu ? texts.allocateOn : texts.switchOn],
  ),

  PVD_Change_Investment_Specify_Contribution_Allocation_Success: receipt(texts.allocated),

  PVD_Change_Investment_Transfer_Transaction_Success: {
    ...receipt(),
    // The transfer comes first, then what it changed besides. With change_Contribution_Allocation
    // 'Y' and changeReallocate_Plan 'N' there are two statements, transferred and allocatedToo,
    // and the effective date belongs under each.
    says: ({ change_Contribution_Allocation, changeReallocate_Plan }) => [
      texts.transferred,
      ...(change_Contribution_Allocation === 'Y' ? [texts.allocatedToo] : []),
      ...(changeReallocate_Plan === 'Y' ? [texts.switchedToo] : []),
    ],
  },
  PVD_Change_Investment_Transfer_Transaction_Fail: failure(({ fromPage = '' }) =>
    fromPage in blocked ? go('PVD_Change_Investment_Transfer_Transaction_Pending') : toPortfolio(),
  ),
  PVD_Change_Investment_Transfer_Cancel_Success: cancellation(
    ({ fromPage }) =>
      fromPage === 'Transfer_Between_Funds_History_Detail' ? go('Transfer_Between_Funds_History') : toPortfolio(),
    () => [texts.transferOn],
  ),

  Switching_Transacctions_History_Transaction_Success: cancelledIn('Switching_History'),
  Switching_Transacctions_History_Transaction_Fail: notCancelledIn('Switching_History'),
  Contribution_Allocation_History_Transaction_Success: cancelledIn('Contribution_Allocation_History'),
  Contribution_Allocation_History_Transaction_Fail: notCancelledIn('Contribution_Allocation_History'),
} satisfies Record<string, Result>;
