import { useState } from 'react';
import { push } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { Next } from '@/navigation/pages';
import { reasonOf } from '@/services/http';
import { FundRefusal } from '@/services/pvd/askFund';
import { store } from '@/store';
import { showAlert } from '@/store/slices/global';
import { useWork } from '../useWork';
import { RefusalDialog } from './RefusalDialog';
import { type Refusal, refusalOf, type Wording } from './refusals';

/** Nothing that could be used has come from the fund. */
export const tellLost = () => store.dispatch(showAlert(reasonOf()));

/**
 * What a press asks of the fund, by `askFund`. The work gives the page that opens next, or what is in the way. Refusals open
 * their pop-up, which `notice` draws, in the wording of the page; after a lost answer the page stays as it was, and says so.
 * The first press wins until its work has ended: give the buttons of a page one work.
 */
export function useFundWork<Given extends unknown[]>(
  work: (...given: Given) => Promise<Next | Refusal>,
  wording?: (...given: Given) => Wording,
  open: typeof push = push,
) {
  const [refusal, setRefusal] = useState<Refusal>();
  const { start, runs } = useWork(async (...given: Given) => {
    const isHere = noteHere();
    try {
      const result = await work(...given);
      if (!isHere() || !result) return;
      if (Array.isArray(result)) open(result[0], result[1]);
      else setRefusal(result);
    } catch (problem) {
      if (!isHere()) return;
      if (problem instanceof FundRefusal) setRefusal(refusalOf(problem.record, wording?.(...given)));
      else tellLost();
    }
  });
  const notice = <RefusalDialog refusal={refusal} onClose={() => setRefusal(undefined)} />;
  return { start, runs, notice };
}
