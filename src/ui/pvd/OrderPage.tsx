import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { PvdOrderRow } from '@/services/pvd/pvdChanges';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Card } from '../Card';
import { type Fact, Facts } from '../Row';
import { size } from '../theme';
import { CancelOrder } from './CancelOrder';
import { MemberPage } from './MemberPage';
import { StateTag } from './OrderCard';

const texts = textTable({ status: ['Status', 'สถานะ'] });

interface Props {
  order: PvdOrderRow;
  /** What it says below its state. */
  facts: readonly Fact[];
  /** Where it can still be taken back: what follows once that was confirmed. */
  onCancel?: () => void;
  /** Of the question, if not the words of the button. */
  question?: TextEntry;
  onLeave?: () => void;
  /** What it is made of. */
  children?: ReactNode;
}

/** One order of a history, as a whole. */
export function OrderPage({ order, facts, onCancel, question, onLeave, children }: Props) {
  const t = useText();
  return (
    <MemberPage onLeave={onLeave}>
      <Card style={styles.card}>
        <Facts large facts={[[t(texts.status), <StateTag key="status" {...order} />], ...facts]} />
        {children}
        {onCancel && <CancelOrder title={question} onConfirm={onCancel} />}
      </Card>
    </MemberPage>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: size(24) } });
