import { useState } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { fundNumber } from '@/services/orders/fundNumber';
import type { Fund, Id } from '@/services/types';
import { mapSwitch as texts } from '@/shared/texts/orders';
import { useAppSelector, useText } from '@/store/hooks';
import { getName } from '@/store/selectors';
import { TransactionDetails } from '@/ui/order/TransactionDetails';
import { Completion } from '../Completion';

interface Params {
  ReferenceID: Id;
  currentFund: Fund;
  toFundName: string;
  toFundID: Id;
  switchAmount: Id;
  switchUnits: Id;
  effectiveDate: string;
}

/** Units of a fund have moved into another one. */
export default function CompletionSwitch({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  const name = useAppSelector(getName) ?? '';
  const [isOpen, setOpen] = useState(false);
  const { ReferenceID = '', currentFund, toFundName, toFundID, switchAmount, switchUnits, effectiveDate } = params;
  return (
    <Completion
      isSpoken
      title={`${t(texts.switch_congratulations)} ${name}${t(texts.switch_youreAllSet)}`}
      reference={`${t(texts.switch_refID)} ${ReferenceID}`}
      message={`${t(texts.switch_notifyYou)}\n${t(texts.info_detials)}`}
      details={{
        title: t(texts.switch_transactionDetails),
        isOpen,
        onChange: setOpen,
        children: (
          <TransactionDetails
            switchFlow
            fundName={currentFund?.fund_name}
            fundNo={fundNumber(currentFund)}
            toFundName={toFundName}
            toFundNo={toFundID}
            switchAmount={switchAmount}
            switchUnits={switchUnits}
            effectiveDate={effectiveDate}
          />
        ),
      }}
      onDone={() => go('Dashboard')}
    />
  );
}
