import { useEffect } from 'react';
import { back, go, removePages } from '@/navigation/go';
import { joinFund } from '@/services/pvd/joining';
import { joiningRecords } from '@/services/pvd/joiningRecords';
import type { CodeRequest } from '@/shared/codePurposes';
import { CodePage } from '@/ui/account/CodePage';
import { useSentCode } from '@/ui/account/useSentCode';
import { recordLeaving, recordOpening, recordResend } from './codeRecords';

/** What follows: a customer with mutual funds has a risk level already, and a number on record. */
const next = {
  'Confirm-pvdOnboarding': 'Confirm-pvdOnboarding-next',
  'Confirm-pvdOnboarding_with_mf': 'Confirm-pvdOnboarding-next_with_mf',
} as const;
type Purpose = keyof typeof next;
export const isJoining = (message?: string): message is Purpose => message !== undefined && message in next;

/** The code that brings a membership of the provident fund into the app. The registration itself checks it. */
export function JoiningCode({ purpose, params }: { purpose: Purpose; params: Partial<CodeRequest> }) {
  const { mobile, pvdMemberVerifydata } = params;
  const { sent, number, during, setWrong, resend, page } = useSentCode(mobile, params);
  useEffect(() => void recordOpening(purpose), [purpose]);
  const check = (digits: string) =>
    during(async () => {
      if (!sent?.token || !number || !pvdMemberVerifydata) return setWrong(true);
      if (mobile) await joiningRecords.keepNumber(mobile).catch(() => {});
      const joined = await joinFund(pvdMemberVerifydata, number, sent, digits);
      if (!joined) return;
      if (joined === 'wrong') return setWrong(true);
      const isIn = joined !== 'refused';
      const selectPage = { successPage: isIn, loadingPost: false };
      go('PVDOnboardingComplete', { message: next[purpose], ...(isIn && joined), selectPage });
      // A used code is no page to come back to; who was refused can begin anew before it.
      removePages('Otp');
      if (!isIn) return;
      removePages('Otp_form', 'PVDOnboardingDOPA', 'PVDOnboardingPassport', 'PVDOnboardingChooseNationality');
      removePages('PVDOnboadingVerifyMember', 'add_account_pvd', 'add_account_mf');
    });
  return (
    <CodePage
      {...page}
      onResend={() => {
        recordResend();
        resend();
      }}
      onCode={check}
      onBack={() => {
        recordLeaving();
        back();
      }}
    />
  );
}
