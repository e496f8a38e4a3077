import { useCallback, useState } from 'react';
import { readContacts, requestCode, type SentCode } from '@/services/credentials/selfService';
import { reasonOf } from '@/services/http';
import { isRealNumber, maskedNumber } from '@/shared/mobileNumber';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { within } from '@/shared/within';
import { useAppDispatch } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';

/** Later than this nobody waits for an answer any more. */
const patience = 15_000;

/**
 * A code with a token of its own, for the page that asks for it: `page` is what `CodePage` shows of it. It goes to the number
 * given, else to the one on record. Another `opening` has another code sent.
 */
export function useSentCode(mobile: string | undefined, opening: unknown) {
  const dispatch = useAppDispatch();
  const [sent, setSent] = useState<SentCode>();
  const [number, setNumber] = useState<string>();
  const [wrong, setWrong] = useState(false);
  const [busy, setBusy] = useState(false);
  const alert = (words = reasonOf()) => dispatch(showAlert(words));
  /** One thing at a time. */
  const during = async (work: () => Promise<unknown>) => {
    setBusy(true);
    setWrong(false);
    await work().finally(() => setBusy(false));
  };
  const ask = (given?: string, before?: SentCode) =>
    during(async () => {
      const to = given ?? (await within(patience, readContacts()))?.mobile;
      if (to !== undefined) setNumber(to);
      if (to !== undefined && !isRealNumber(to)) return;
      const code = to && (await within(patience, requestCode(to)));
      // The service may say why it sends no other. The one before stays good then.
      if (code && (code.token || !before?.token)) setSent(code);
      else alert(code ? code.reference : undefined);
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: new parameters are a new opening, even if they say the same
  const onOpen = useCallback(() => {
    setSent(undefined);
    setNumber(undefined);
    ask(mobile);
  }, [opening]);
  return {
    sent,
    number,
    alert,
    during,
    setWrong,
    resend: () => ask(number, sent),
    page: {
      title: codeTexts.title,
      expiresIn: codeTexts.expiresIn,
      number: maskedNumber(number ?? ''),
      reference: sent?.reference ?? '',
      wrong,
      busy,
      lacksNumber: number !== undefined && !isRealNumber(number),
      onOpen,
    },
  };
}
