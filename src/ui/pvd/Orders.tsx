/*
 * Picks one of four views from `known`: undefined waits, null offers a retry, an empty list gets a
 * notice, and the rest is drawn in the order given. What an order looks like is up to the caller's
 * `children` function; spacing and keys are set here.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import empty from '@/assets/pictures/notice-empty';
import type { PvdOrderRow } from '@/services/pvd/pvdChanges';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { PageTrouble } from '../PageTrouble';
import { Picture } from '../pictures/Picture';
import { Ring } from '../Ring';
import { StateNotice } from '../StateNotice';
import { size, tone } from '../theme';
import { useFelt } from '../useFelt';

const texts = textTable({ none: ['No transaction history', 'ไม่พบการทำธุรกรรม'] });

interface Props<Order extends PvdOrderRow> {
  /** As `useFresh` gives them. */
  known: readonly Order[] | null | undefined;
  retry: () => void;
  children: (order: Order, index: number) => ReactNode;
}

/** A list of orders, or why there is none. */
export function Orders<Order extends PvdOrderRow>({ known, retry, children }: Props<Order>) {
  const t = useText();
  if (known === undefined) return <Waits />;
  if (known === null) return <PageTrouble small onBlue onRetry={retry} />;
  if (known.length === 0) {
    return <StateNotice onBlue picture={<Picture of={empty} on="blue" width={size(84)} />} title={t(texts.none)} />;
  }
  // The key sits on the fragment, so callers needn't set one, but `transNo` must be unique within
  // the list.
  return (
    <View style={styles.orders}>
      {known.map((order, index) => (
        <Fragment key={order.transNo}>{children(order, index)}</Fragment>
      ))}
    </View>
  );
}

/**
 * The hook stands left of `&&` and so runs on each render, as hooks must. The outer view keeps its
 * margin even without the ring.
 */
const Waits = () => <View style={styles.waits}>{useFelt() && <Ring size={size(32)} color={tone.white} />}</View>;

const styles = StyleSheet.create({
  waits: { alignItems: 'center', marginTop: size(40) },
  orders: { gap: size(8) },
});
