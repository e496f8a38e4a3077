import { useState } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { fundNumber } from '@/services/orders/fundNumber';
import type { Fund, Id } from '@/services/types';
import { mapRedeem as texts } from '@/shared/texts/orders';
import { useAppSelector, useText } from '@/store/hooks';
import { getName } from '@/store/selectors';
import { TransactionDetails } from '@/ui/order/TransactionDetails';
import { Completion } from '../Completion';
import { NameEllipsis } from './nameEllipsis';

interface Params {
  ReferenceID: Id;
  currentFund: Fund;
  redemptionAmount: Id;
  redemptionUnits: Id;
  customerBankName: string;
  effectiveDate: string;
}

/** Units of a fund have been sold. */
export default function CompletionRedeem({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  const name = useAppSelector(getName) ?? '';
  const [isOpen, setOpen] = useState(false);
  const { ReferenceID = '', currentFund, redemptionAmount, redemptionUnits, customerBankName, effectiveDate } = params;
  return (
    <Completion
      isSpoken
      title={`${t(texts.redeem_congratulations)} ${NameEllipsis(name)}${t(texts.redeem_youreAllSet)}`}
      reference={`${t(texts.redeem_refID)}: ${ReferenceID}`}
      message={t(texts.redeem_notifyYou)}
      details={{
        title: t(texts.redeem_transactionDetails),
        note: t(texts.info_details),
        isOpen,
        onChange: setOpen,
        children: (
          <TransactionDetails
            redeemFlow
            fundName={currentFund?.fund_name}
            fundNo={fundNumber(currentFund)}
            redeemAmount={redemptionAmount}
            redeemUnits={redemptionUnits}
            bank={customerBankName}
            effectiveDate={effectiveDate}
          />
        ),
      }}
      onDone={() => go('Dashboard')}
    />
  );
}
