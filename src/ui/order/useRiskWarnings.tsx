import { useState } from 'react';
import type { RiskCheck } from '@/services/types';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import AcceptModal from './AcceptModal';

/** Where the service says that there is a risk, and not which. */
const texts = textTable({
  aboveLevel: [
    'The fund you wish to invest in has a higher risk level than your risk profile.',
    'กองทุนที่ท่านต้องการลงทุนมีความเสี่ยงสูงกว่าระดับความเสี่ยงที่ท่านรับได้',
  ],
  abroad: [
    'This fund invests abroad. You may gain or lose money when exchange rates change.',
    'กองทุนนี้ลงทุนในต่างประเทศ ท่านอาจขาดทุนหรือได้รับกำไรจากอัตราแลกเปลี่ยน',
  ],
});

/** What the customer has to accept before an order, in its order: the risk of the fund, then that of its currency. */
export const riskWarnings = (check: RiskCheck) => [
  ...(check.acceptRiskLevelStatus === 'Y' ? [check.acceptRiskLevelDesc || text(texts.aboveLevel)] : []),
  ...(check.acceptRiskFxStatus === 'Y' ? [check.acceptRiskFxDesc || text(texts.abroad)] : []),
];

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
