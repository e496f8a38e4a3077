/*
 * Lets the member type how much money leaves each sub-fund and passes the amounts on as a transfer
 * of type AMT. The texts in typed, the lines from the route and the rendered entries are matched
 * by index, so their order must stay the same. Checks run over all texts at each render and hold
 * back the button until they are numbers, fit the amounts held and are not all zero.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import { formatMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { size } from '@/ui/theme';
import { ChangeStep } from '../ChangeStep';
import { Entry } from '../Entry';
import { PlanCard } from '../PlanCard';
import { GrandTotal } from '../PlanPreview';
import { asShare, fields, inHundredths, isTooMuch, sumOf } from '../shares';
import { ShareNote } from '../TodayAndNew';
import { changeTexts, nameOf, planTitle } from '../texts';
import type { Leaving } from '../transfers';
import { hundredthsIn } from '../typedNumber';
import { leavingLines } from './leaving';

const texts = textTable({
  title: ['Transfer As Specified Amount', 'โอนย้ายออกแบบระบุจำนวนเงิน'],
  from: ['Switching Out from', 'โอนย้ายระหว่างกองทุน จาก:'],
  worth: ['Total Amount', 'จำนวนเงิน'],
  amount: ['Transfer Amount', 'จำนวนเงินโอนย้าย'],
  there: ['Current Amount', 'จำนวนเงินปัจจุบัน'],
  tooMuch: ['Your transfer amount is over than current amount', 'จำนวนเงินโอนย้ายของท่านมากกว่าจำนวนเงินปัจจุบัน'],
});

/**
 * One shared array keeps lines the same between renders when the route brings none, so that the
 * memo for rows holds.
 */
const none: Leaving['dataStep2Edit'] = [];

/** How much leaves each sub-fund. */
export default function TransferAmounts({ route: { params } }: { route: { params?: Leaving } }) {
  const t = useText();
  const { message, dataStep2Edit: lines = none, planDetails_A: plan, ...funds } = params ?? ({} as Leaving);
  // The initial texts are made on the first render alone, one 0.00 for each line.
  const [typed, setTyped] = useState<readonly string[]>(() => lines.map(() => '0.00'));
  // The update works from the state it is given, not from typed, so put needs no dependencies and
  // stays the same function across renders.
  const put = useCallback(
    (place: number, text: string) => setTyped((all) => all.map((each, index) => (index === place ? text : each))),
    [],
  );
  const rows = useMemo(
    () =>
      lines.map((line) => ({
        name: t(nameOf(line)),
        details: [
          [t(changeTexts.currentShare), asShare(line.subFund_CurrentPercent)],
          [t(texts.there), formatMoney(line.totalAmount)],
        ] as const,
      })),
    [lines, t],
  );
  // One amount above what its line holds, such as 500.00 typed against 400, marks all entries
  // wrong and disables the button.
  const isOver = isTooMuch(lines.map(({ totalAmount }, index) => ({ amount: typed[index] ?? '', totalAmount })));
  // A text that cannot be read as a number makes the grand total a dash, as a sum would mislead.
  const isNumber = typed.every((text) => hundredthsIn(text) !== undefined);
  const total = sumOf(typed);
  // Each typed amount also becomes a share of its line: 100.00 out of 400 is told by leavingLines
  // as 25 percent.
  const next = () =>
    push('PVD_Change_Investment_Transfer_step_3_select_plan', {
      message,
      transferType: 'AMT',
      from_fund_No: funds.from_fund_No,
      to_fund_No: funds.to_fund_No,
      to_fund_Name: funds.to_fund_Name,
      from_subFundDetails: leavingLines(lines, typed),
    });
  return (
    <ChangeStep
      steps={[2, 5]}
      title={texts.title}
      lead={texts.from}
      about={funds.from_fund_Name}
      next={{ content: changeTexts.next, disabled: isOver || !isNumber || total === 0, onPress: next }}
    >
      <PlanCard
        title={t(planTitle(plan?.planCode_Current_TH, plan?.planCode_Current_EN))}
        worth={[t(texts.worth), formatMoney(plan?.totalAmount ?? 0)]}
        captions={[t(changeTexts.policy), t(texts.amount)]}
      >
        <View style={styles.entries}>
          {rows.map((row, index) => (
            <Entry
              // biome-ignore lint/suspicious/noArrayIndexKey: a sub-fund is its place
              key={index}
              index={index}
              {...row}
              text={typed[index] ?? ''}
              field={fields.amount}
              isWrong={isOver || !isNumber}
              onChange={put}
              onLeave={put}
            />
          ))}
        </View>
        <View aria-hidden={!isOver} style={!isOver && styles.unsaid}>
          <ShareNote wrong>{t(texts.tooMuch)}</ShareNote>
        </View>
      </PlanCard>
      <GrandTotal amount={isNumber ? inHundredths(total) : '-'} />
    </ChangeStep>
  );
}

/**
 * The warning stays mounted while there is nothing to warn of, so the card does not jump when it
 * appears. Opacity hides it from the eye, and aria-hidden hides it from screen readers.
 */
const styles = StyleSheet.create({
  entries: { gap: size(8) },
  /** Keeps its room. */
  unsaid: { opacity: 0 },
});
