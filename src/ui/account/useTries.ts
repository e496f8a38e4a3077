import { useEffect, useState } from 'react';
import { codeTexts } from '@/shared/texts/oneTimeCode';

/** After so many wrong codes the service takes the right one no more. */
const most = 5;

/** Counts the codes that are typed in place of the one that was `sent`, and has the words for one that was refused. */
export function useTries(sent: unknown) {
  const [tries, setTries] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another code can be tried as often again
  useEffect(() => setTries(0), [sent]);
  return { refusal: tries < most ? codeTexts.wrong : codeTexts.spent, count: () => setTries(tries + 1) };
}
