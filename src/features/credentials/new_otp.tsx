import { back, backFrom, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps, RouteName } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { tapEvent } from '@/services/activity';
import { changePasswordOf } from '@/services/credentials/passwordChange';
import { isCodeRight, requestNewNumber, type SentCode } from '@/services/credentials/selfService';
import { localNumber } from '@/shared/mobileNumber';
import { useAppSelector } from '@/store/hooks';
import { CodePage } from '@/ui/account/CodePage';
import { useSentCode } from '@/ui/account/useSentCode';
import { journey } from './journey';

/** The reports know the page by the way in which the account was opened. */
const counter = ['login flow', 'seven eleven verify otp'];
const screens: Readonly<Record<string, string[]>> = {
  NDID: ['login flow', 'ndid verify otp'],
  '7-11': counter,
  seven: counter,
  counter_service: counter,
  PVD: ['new to pvd flow', 'new to pvd confirm otp'],
};
async function recordResend() {
  const [section, screen] = screens[(await storage.read('Account_Opening_Channel')) ?? ''] ?? [];
  if (section && screen) tapEvent('tap_button', { section, screen, element: 'resend', always: true });
}

interface Params {
  message: 'ChangePassword' | 'ChangeMobile' | 'ChangeEmail' | 'ChangeEmailAndUsername';
  /** It takes the code itself; all other codes go to the number on record. */
  newMobile: string;
  /** The address on record, where the new number is confirmed. */
  email: string;
  newEmail: string;
}

/** The code before a change of the password, the number or the address. The page leaves with its code. */
export default function NewOtp({ route: { params } }: PageProps<Params>) {
  const { message, newMobile = '', email = '', newEmail = '' } = params ?? {};
  const { username, email: onRecord } = useAppSelector(({ auth }) => auth);
  const { sent, alert, during, setWrong, resend, page } = useSentCode(
    message === 'ChangeMobile' ? localNumber(newMobile) : undefined,
    params,
  );
  const leadOn = (name: RouteName, next?: object) => {
    backFrom('new_otp');
    go(name, next);
  };

  const changeNumber = async (code: SentCode, digits: string) => {
    const { referenceCodeEmail, wrong: isWrong, trouble } = await requestNewNumber(code, digits, newMobile);
    if (isWrong) return setWrong(true);
    if (trouble) return alert(trouble);
    if (!referenceCodeEmail) return leadOn('changeMobileError');
    leadOn('confirmChangeEmail', { message: '', newEmail: email, referenceCodeEmail, newMobile, asUsername: false });
  };
  const changePassword = async () => {
    const outcome = await changePasswordOf({ username, email: onRecord }, journey.newPassword);
    if (outcome === 'changed') leadOn('changeSelfPasswordSuccess');
    // Where nobody could say, the alert tells to try the new one first.
    else if (outcome !== 'unknown') leadOn('changePasswordError');
  };
  const check = (digits: string) =>
    during(async () => {
      if (!sent?.token) return setWrong(true);
      if (message === 'ChangeMobile') return changeNumber(sent, digits);
      const isHere = noteHere();
      const isRight = await isCodeRight(sent, digits);
      if (isRight === false) return setWrong(true);
      if (message === 'ChangePassword') return isRight ? changePassword() : leadOn('changePasswordError');
      // The next page sends a mail: whoever has gone wants none.
      if (!isHere()) return;
      if (!isRight) return leadOn('changeEmailEror');
      const asUsername = message === 'ChangeEmailAndUsername';
      leadOn('confirmChangeEmail', {
        message: 'ChangeEmail',
        newEmail,
        referenceCodeEmail: '',
        newMobile: '',
        asUsername,
      });
    });
  return (
    <CodePage
      {...page}
      onResend={() => {
        recordResend();
        resend();
      }}
      onCode={check}
      onBack={message === 'ChangeMobile' ? () => go('newMobile') : back}
    />
  );
}
