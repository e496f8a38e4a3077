import { mayStillSend } from '@/services/account-opening/handedIn';
import { tellTrouble } from '@/services/outcome';
import type { Answer } from '@/services/types';
import { useAppDispatch } from '@/store/hooks';
import { toggleLoader } from '@/store/slices/onboarding';

/**
 * For a page of the application that sends something itself, and waits behind its loader: `send` gives what the service said
 * when that wasn't saved, else nothing. The customer hears of it, and the page gets false.
 */
export function useSending() {
  const dispatch = useAppDispatch();
  return async (send: () => Promise<Answer | undefined>) => {
    dispatch(toggleLoader(true));
    try {
      if (!(await mayStillSend())) return false;
      const refusal = await send();
      if (refusal) tellTrouble(refusal);
      return !refusal;
    } finally {
      dispatch(toggleLoader(false));
    }
  };
}
