/*
 * Builds the routes through which members of the provident fund look up, place and cancel orders.
 * The builders go through fundRoute, which finds the membership and wraps the answer, so a caller
 * supplies just what differs by area. A refusal takes one of two forms: a thrown Refusal ends the
 * request with a status, while a PvdRefusal is told inside an ordinary answer. Placing and
 * cancelling both need a confirmed code.
 */
import type { OrderReply } from '../src/services/pvd/pvdChanges.ts';
import type { PvdCheck, PvdRefusal } from '../src/services/types.ts';
import { membershipOf } from './memberships.ts';
import { takeConfirmation } from './otp.ts';
import type { Area, Change, FundOrder, MemberFund, Membership } from './pension.ts';
import { canCancel, flagsOf, placeOrder, rowOf, waitingOrders } from './pensionOrders.ts';
import { ofMember } from './providentFund.ts';
import { type Call, Refusal } from './service.ts';

/** How the provident fund answers its members, and takes their orders. */
export type Asked = Call & { membership: Membership };

export const fundRoute = (name: string, answer: (asked: Asked) => object, of = ofMember) =>
  of(`PUT /pvd/api/v1/B2cPvd/${name}`, (call) => {
    const membership = membershipOf(call.person);
    if (!membership) throw new Refusal(404);
    return { value: 200, data: answer({ ...call, membership }) };
  });

/** One of the member's own main funds. */
export function heldFund({ funds }: Membership, fundNo: unknown): MemberFund {
  // The number may arrive as text, so "102" finds fund 102. A missing one becomes NaN, which
  // equals nothing, and ends in the 403.
  const fund = funds.find(({ no }) => no === Number(fundNo));
  if (!fund) throw new Refusal(403);
  return fund;
}

export const verdict = (why?: PvdRefusal): PvdCheck =>
  why ? { validateSatus: 'ERR', errorDetails: [why] } : { validateSatus: 'SUC' };
/** What was asked for, or why there is none. */
export const answerWith = <Found extends object>(found: Found | PvdRefusal, tell: (found: Found) => object) =>
  'errorCode' in found ? verdict(found) : { ...verdict(), ...tell(found) };

/**
 * The totals count all the orders, not those on the page. With 23 orders and 10 rows there are 3
 * pages, and page 3 takes the slice from 20 to 30, which holds the last 3.
 */
const page = (list: string, orders: FundOrder[], rows = 10, no = 1) => ({
  ...verdict(),
  inquiryResult: { totalRecord: orders.length, totalPage: Math.ceil(orders.length / rows) },
  [list]: orders.slice((no - 1) * rows, no * rows).map(rowOf),
});

/** The orders of a year in every state, the newest first. */
export const yearRoute = (area: Area, inquiry: string, list: string) =>
  fundRoute(`${area}/${inquiry}`, ({ membership, body: { transYear, pageRow, pageNo } }) => {
    const ofYear = membership.orders.filter(
      (order) => order.area === area && rowOf(order).transDate.startsWith(`${transYear}-`),
    );
    // Zero and NaN both turn into undefined here, so that the defaults of page apply: ten rows,
    // first page.
    return page(list, ofYear, Number(pageRow) || undefined, Number(pageNo) || undefined);
  });

export const pendingRoute = (
  area: Area,
  inquiry: string,
  list: string,
  find: (asked: Asked) => FundOrder[] = ({ membership }) => waitingOrders(membership, area),
) => fundRoute(`${area}/${inquiry}_Pending`, (asked) => page(list, find(asked)));

/** A code must have been right for this member, and confirms one thing. */
function confirm({ world, person, body }: Asked) {
  if (!takeConfirmation(world, person, String(body.OTPtransactionId2))) throw new Refusal(403);
}

/** `decide` repeats the checks of all steps: what was sent may be hours old. */
export const submitRoute = (area: Area, decide: (asked: Asked) => Change | PvdRefusal) =>
  fundRoute(`${area}/submit`, (asked): OrderReply => {
    const change = decide(asked);
    // Comes after decide, so a Refusal thrown there ends the request before the code is taken. It
    // comes before the answer, so a reason that decide returns is told only to a request with a
    // confirmed code.
    confirm(asked);
    if ('errorCode' in change) {
      return { resultSatus: 'ERR', resultDesc_TH: change.errorDesc_TH, resultDesc_EN: change.errorDesc_EN };
    }
    const { no: transNo, effectiveDate } = placeOrder(asked.membership, area, change);
    return { resultSatus: 'SUC', transNo, effectiveDate, ...flagsOf(change) };
  });

export const cancelRoute = (area: Area) =>
  fundRoute(`${area}/cancel`, (asked): OrderReply => {
    const { membership, body } = asked;
    // Both must match: the number of an order from another area is refused like an unknown one.
    const order = membership.orders.find((each) => each.area === area && each.no === String(body.transNo));
    if (!order) throw new Refusal(403);
    confirm(asked);
    if (canCancel(order)) order.state = 'cancelled';
    // Also true for an order that was cancelled earlier, so repeating the request with a new
    // confirmation succeeds again. An order that can't be cancelled keeps its state and gets the
    // error below.
    if (order.state === 'cancelled') {
      return { resultSatus: 'SUC', transNo: order.no, effectiveDate: order.effectiveDate };
    }
    return {
      resultSatus: 'ERR',
      resultDesc_TH: 'รายการนี้ได้รับการอนุมัติแล้ว จึงไม่สามารถยกเลิกได้',
      resultDesc_EN: 'This order has been approved already and can no longer be cancelled.',
    };
  });
