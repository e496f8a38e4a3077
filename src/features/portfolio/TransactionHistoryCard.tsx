import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { push } from '@/navigation/go';
import type { Transaction } from '@/services/types';
import { formatDate } from '@/shared/formats';
import { mapPaymentHistory as texts } from '@/shared/texts/orders';
import { useText } from '@/store/hooks';
import { cancellable, cancelled, transTypeNames } from '@/store/tableSelectors';
import { Icon } from '@/ui/Icon';
import { CancelQuestion, useOrdered } from '@/ui/order/CancelQuestion';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Facts } from '@/ui/Row';
import { Section } from '@/ui/Section';
import { size, tone } from '@/ui/theme';

const cancel = { english: 'Cancel a Transaction', thai: 'ยกเลิกคำสั่ง' };

const marks = {
  waits: { name: 'clock', color: tone.risk },
  refused: { name: 'x-ring', color: tone.loss },
  done: { name: 'tick-ring', color: tone.gain },
} as const;

/** How an order stands, by the service's own words. In Thai they say it otherwise, and the code tells. */
function stateOf({ statusDesc, statusCode }: Transaction): keyof typeof marks {
  if (statusDesc?.includes('Pending')) return 'waits';
  if (/Cancel|Rejected/.test(statusDesc ?? '') || Number(statusCode) === cancelled) return 'refused';
  return cancellable.includes(Number(statusCode ?? Number.NaN)) ? 'waits' : 'done';
}

/** One order. Opened it tells everything, and lets a pending one be cancelled, unless it buys. */
export function TransactionHistoryCard({ order, isOpen }: { order: Transaction; isOpen: boolean }) {
  const t = useText();
  const { baht, ordered } = useOrdered();
  const [isAsking, setAsking] = useState(false);
  const { transNo, transCode, fundNo, fundCode, feeCharge } = order;
  const state = stateOf(order);
  const close = () => setAsking(false);
  const confirm = () => {
    push('OTP_Transaction', { message: 'cancle_pending', data: { transNo, transCode, fundNo } });
    close();
  };
  return (
    <Section card open={isOpen} icon={<Icon {...marks[state]} />} title={fundCode} note={ordered(order)}>
      <Facts
        facts={[
          [t(texts.status), order.statusDesc],
          [t(texts.number), transNo],
          [t(texts.fundId), fundCode],
          [t(texts.effectiveDate), formatDate(order.effectiveDate)],
          [t(texts.totalAmount), baht(order.amount)],
          [t(texts.fee), baht(feeCharge || null)],
          [t(texts.transType), transTypeNames[transCode]?.english ?? ''],
        ]}
      />
      {state === 'waits' && transCode !== 'SUB' && (
        <PrimaryButton kind="small" content={t(cancel)} onPress={() => setAsking(true)} style={styles.cancel} />
      )}
      <CancelQuestion order={isAsking ? order : undefined} onConfirm={confirm} onClose={close} />
    </Section>
  );
}

const styles = StyleSheet.create({ cancel: { marginTop: size(16) } });
