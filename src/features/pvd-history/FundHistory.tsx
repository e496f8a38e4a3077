/*
 * Shows the history of one kind of order, with one component behind several pages. The route's
 * name picks an entry of `kinds`, and that entry decides the title, the area, the facts and the
 * page that opens for an order.
 */
import { useRoute } from '@react-navigation/native';
import { push } from '@/navigation/go';
import { momentOf } from '@/services/pvd/pvdOrders';
import { useText } from '@/store/hooks';
import { OrderHistory } from '@/ui/pvd/OrderHistory';
import type { Fact } from '@/ui/Row';
import { type Kind, kinds } from './kinds';
import { historyTexts } from './texts';

/** What a member has ordered of one kind. The name of the page tells which. */
export default function FundHistory() {
  const t = useText();
  // The name must be a key of `kinds`: the cast checks nothing, and unpacking undefined would
  // throw.
  const { area, title, page, names, money, total }: Kind = kinds[useRoute().name as keyof typeof kinds];
  return (
    <OrderHistory
      title={title}
      area={area}
      facts={(order) => [
        [t(historyTexts.date), momentOf(order)],
        ...(names?.(order) ?? []).map(([label, name]): Fact => [t(label), t(name), 'name']),
        ...(money ? [[t(historyTexts.money), t(money(order))] as const] : []),
        ...(total ? [[t(historyTexts.total), t(total(order)), 'total'] as const] : []),
      ]}
      onOpen={(param) => push(page, { param })}
    />
  );
}
