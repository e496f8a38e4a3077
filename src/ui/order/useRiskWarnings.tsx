import { useState } from 'react';
import type { RiskCheck } from '@/services/types';
import AcceptModal from './AcceptModal';

/** What the customer has to accept before an order, in its order: the risk of the fund, then that of its currency. */
export const riskWarnings = (check: RiskCheck) =>
  [
    check.acceptRiskLevelStatus === 'Y' && check.acceptRiskLevelDesc,
    check.acceptRiskFxStatus === 'Y' && check.acceptRiskFxDesc,
  ].filter((warning) => typeof warning === 'string');

/**
 * Shows warnings one after the other and goes on with `onDone` once each is accepted; without any it goes on at once.
 * Whoever refuses one is asked all of them again the next time. Draw `riskModal` on the page.
 */
export function useRiskWarnings(onDone: () => void) {
  const [queue, setQueue] = useState<readonly string[]>([]);
  const [visible, setVisible] = useState(false);
  const warn = (warnings: readonly string[]) => {
    if (warnings.length === 0) return onDone();
    setQueue(warnings);
    setVisible(true);
  };
  const accept = () => {
    if (!visible) return;
    if (queue.length > 1) return setQueue(queue.slice(1));
    setVisible(false);
    onDone();
  };
  const close = () => setVisible(false);
  const riskModal = (
    <AcceptModal
      visible={visible}
      description={queue[0]}
      onAcceptPress={accept}
      onDeclinePress={close}
      toggleModalVisible={close}
    />
  );
  return { warn, riskModal };
}
