import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type RiskCheckRequest, requestValidateRiskLevel } from '@/store/slices/dashboard';
import { riskWarnings, useRiskWarnings } from '@/ui/order/useRiskWarnings';

/** Nothing is ordered before each of its risks has been accepted. What nobody knows is asked for again. */
export function useOrderRisks({ fundNo, toFundNo, transCode }: RiskCheckRequest, onAccepted: () => void) {
  const dispatch = useAppDispatch();
  const { validatedRiskLevelResponse: risk, requestingSwitchValidateRiskLevel: isChecking } = useAppSelector(
    (state) => state.dashboardReducer,
  );
  const check = useCallback(
    () => void dispatch(requestValidateRiskLevel({ fundNo, toFundNo, transCode })),
    [dispatch, fundNo, toFundNo, transCode],
  );
  const { warn, riskModal } = useRiskWarnings(onAccepted);
  const next = () => (risk ? warn(riskWarnings(risk)) : check());
  return { check, isChecking, next, riskModal };
}
