import { formatDate, formatMoney, numberOf } from '@/shared/formats';
import { mapTransactionDetails as texts } from '@/shared/texts/orders';
import { useLanguage, useText } from '@/store/hooks';
import type { OrderDetails } from '@/store/slices/dashboard';
import { type Figure, Figures } from '../ReceiptPage';

interface Props extends OrderDetails {
  redeemFlow?: boolean;
  switchFlow?: boolean;
  /** The customer had none of the fund before. */
  isInitialInvestment?: boolean;
}

const isSome = (figure: unknown) => numberOf(figure) !== 0;

/** One fund of a transaction that has been made. What isn't known is "-". */
export function TransactionDetails({ redeemFlow, switchFlow, isInitialInvestment, ...order }: Props) {
  const t = useText();
  const isThai = useLanguage() === 'thai';
  const known = (value: unknown) => String(value ?? '') || '-';
  const baht = (figure: unknown) => {
    if (known(figure) === '-') return '-';
    return isThai ? `${figure} ${t(texts.thb)}` : `${t(texts.thb)} ${figure}`;
  };
  const { amount } = order;
  const paid = baht(Number(amount) ? formatMoney(Number(amount)) : amount);
  const date: Figure = [t(texts.transaction_effectiveDate), formatDate(order.effectiveDate)];
  const rest: readonly Figure[] = switchFlow
    ? [
        [t(texts.transaction_toFundName), known(order.toFundName), 'wide'],
        [t(texts.transaction_fundID), known(order.toFundNo), 'wide'],
        [t(texts.transaction_switchAmount), baht(order.switchAmount)],
        [t(texts.transaction_switchUnits), known(order.switchUnits)],
        date,
      ]
    : redeemFlow
      ? [
          [t(texts.transaction_redemptionAmount), isSome(order.redeemAmount) ? baht(order.redeemAmount) : '-'],
          [t(texts.transaction_redemptionUnits), isSome(order.redeemUnits) ? known(order.redeemUnits) : '-'],
          [t(texts.transaction_customerBankName), known(order.bank), 'wide'],
          date,
        ]
      : [
          [t(isInitialInvestment ? texts.initialInvestValue : texts.initial_invest_value), paid],
          [t(texts.customer_bank_name), known(order.bank)],
          date,
          [t(texts.amount_successfully_made), paid],
        ];
  return (
    <Figures
      figures={[
        [t(texts.transaction_fundName), known(order.fundName), 'wide'],
        [t(texts.transaction_fundID), known(order.fundNo), 'wide'],
        ...rest,
      ]}
    />
  );
}
