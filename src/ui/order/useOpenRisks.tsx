import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { openRisks } from '@/services/orders/orderCheck';
import type { Id } from '@/services/types';
import { store } from '@/store';
import { getRiskLevel } from '@/store/selectors';
import { acceptRisks } from '@/store/slices/dashboard';
import { riskWarnings, useRiskWarnings } from './useRiskWarnings';

/** No cart is ordered before the customer has accepted what each of its funds risks. Draw `riskModal` on the page. */
export function useOpenRisks() {
  const navigation = useNavigation();
  const [isChecking, setChecking] = useState(false);
  const asked = useRef({ funds: [] as Id[], goOn: () => {} });
  const { warn, riskModal } = useRiskWarnings(() => {
    const { funds, goOn } = asked.current;
    store.dispatch(acceptRisks({ funds, acceptedAtLevel: getRiskLevel(store.getState()) }));
    goOn();
  });
  const whenAccepted = async (goOn: () => void) => {
    setChecking(true);
    const open = await openRisks();
    setChecking(false);
    if (!open || !navigation.isFocused()) return;
    asked.current = { funds: open.map(({ fund }) => fund.fund_no), goOn };
    warn(open.flatMap(({ fund, check }) => riskWarnings(check).map((risk) => `${fund.fund_code[0]}\n\n${risk}`)));
  };
  return { whenAccepted, isChecking, riskModal };
}
