import type { Next } from '@/navigation/pages';
import type { PvdRefusal } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';

/** Why a change isn't taken now, by what is to be changed. Below the first ones stand the days on which it is. */
export const refusalTexts = textTable({
  ratePeriod: [
    'The contribution rate can only be changed during the available period.',
    'ท่านสามารถเปลี่ยนอัตราเงินสะสมได้เฉพาะในช่วงเวลาที่เปิดให้ทำรายการ',
  ],
  planPeriod: [
    'The investment plan can only be changed during the available period.',
    'ท่านสามารถเปลี่ยนแผนการลงทุนได้เฉพาะในช่วงเวลาที่เปิดให้ทำรายการ',
  ],
  switchPeriod: ['You cannot switch\nthe investment plan\nduring this period.', 'ท่านสามารถทำรายการได้\nในช่วงระยะเวลานี้'],
  splitPeriod: [
    'You cannot change the contribution rate\nduring this period.',
    'ท่านไม่สามารถทำรายการได้\nในช่วงระยะเวลานี้',
  ],
  transferPeriod: [
    'You can change the contribution rate\nduring this period.',
    'ท่านไม่สามารถทำรายการได้\nในช่วงระยะเวลานี้',
  ],
  // As the menu says it; once the way has begun, it is `transferPeriod`.
  noTransferNow: ['You cannot transfer between funds\nduring this period.', 'ท่านไม่สามารถทำรายการได้\nในช่วงระยะเวลานี้'],
  ratePending: ['A change of your contribution rate is already pending.', 'ท่านมีรายการเปลี่ยนอัตราเงินสะสมที่รอดำเนินการอยู่แล้ว'],
  splitPending: [
    'There is pending transaction.\nIf you wish to specify contribution\nallocation , please cancel previous\norder by clicking “More details” below.',
    'เนื่องจากท่านมีรายการสับเปลี่ยน\nแผนการลงทุนที่รอดำเนินการ\nหากท่านต้องการสับเปลี่ยนแผนการลงทุน\nกรุณายกเลิกรายการก่อนหน้านี้\nโดยเลือก “ดูรายละเอียดรายการ”',
  ],
  pending: [
    'There is pending transaction.\nIf you wish to switch the investment\nplan, please cancel previous order by clicking “More details” below.',
    'เนื่องจากท่านมีรายการสับเปลี่ยน\nแผนการลงทุนที่รอดำเนินการ\nหากท่านต้องการสับเปลี่ยนแผนการลงทุน\nกรุณายกเลิกรายการก่อนหน้านี้\nโดยเลือก “ดูรายละเอียดรายการ”',
  ],
});

/** Why the fund doesn't take a change now: in its own words, or in a sentence of the page. */
export interface Refusal extends Partial<PvdRefusal> {
  sentence?: TextEntry;
  /** An earlier order is in the way: this page shows it. */
  order?: Next;
  /** The words of the button that only closes. */
  close?: TextEntry;
}

/** How a page tells the refusals that have a pop-up of their own. What it has no words for stands in those of the fund. */
export interface Wording {
  /** It is outside the days on which the fund takes this. */
  period?: TextEntry;
  /** The page of the order that is in the way, and what is said of it in place of the usual. */
  order?: Next;
  pending?: TextEntry;
  close?: TextEntry;
  /** Below the days, where that button has other words. */
  closePeriod?: TextEntry;
}

export function refusalOf(
  record: PvdRefusal,
  { period, order, pending, close, closePeriod = close }: Wording = {},
): Refusal {
  const { errorCode, errorDesc_TH, errorDesc_EN, startDate, endDate } = record;
  if (errorCode === 'Period' && period) return { sentence: period, startDate, endDate, close: closePeriod };
  if (errorCode === 'TransPending' && order) return { sentence: pending, order };
  return { errorDesc_TH, errorDesc_EN, close };
}

/** There is no money in the fund that was chosen. */
export const noMoneyIn = (fund: TextEntry): Refusal => ({
  sentence: {
    english: `You do not have investment amount in\n${fund.english}`,
    thai: `เนื่องจากท่านไม่มียอดเงินลงทุนใน\n${fund.thai}`,
  },
});
