import { useEffect, useState } from 'react';
import success from '@/assets/pictures/notice-success';
import { back, backFrom, go, goToTab, push } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps, RouteName } from '@/navigation/pages';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { resumeApplication } from '@/services/account-opening/accountOpening';
import { activityLog, recordScreen, type Tap, tapEvent } from '@/services/activity';
import { referenceCode } from '@/services/mail';
import { isRealNumber } from '@/shared/mobileNumber';
import { mapPassword } from '@/shared/texts/password';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import {
  login,
  requestChangePassword,
  softOnboardingPasswordConfirmation,
  toggleAuthLoader,
} from '@/store/slices/session';
import { PasswordForm } from '@/ui/account/PasswordForm';
import { NoticePage } from '@/ui/NoticePage';

const texts = {
  empty: { english: 'Please enter your password', thai: 'กรุณากรอกรหัสผ่าน' },
  ok: { english: 'Ok', thai: 'ถัดไป' },
  right: { english: 'Your password is correct', thai: 'รหัสผ่านถูกต้อง' },
  home: { english: 'Go to home', thai: 'ไปยังหน้าแรก' },
};

/** The reports know the page by the way in which the account is opened, and most of its controls by the first one. */
const screens = { ndid: 'ndid enter password', counter: 'seven eleven enter password' };
const record = (event: string, element: string, more: Omit<Partial<Tap>, 'element'> = {}) =>
  tapEvent(event, { section: 'kyc flow', screen: screens.ndid, element, type: 'icon', ...more });

/** These open from the settings, and lead back there. */
const ofSettings = ['PrivacyPolicy', 'newEmail', 'newMobile', 'newUsername'];

/** An application begins with the photos. */
const [photos, details] = ['idcard_front_example', 'NDID_Personal_Details'] as const;
const isAtPhotos = (step: string) => ['', 'take an id card'].includes(step);

const readChannel = () => storage.read('Account_Opening_Channel');

interface Params {
  /** Where a right password leads. */
  nextScreen: string;
  /** "7-11": the account is opened at a shop's counter. */
  type: string;
}

/** Asks for the password again before something that only its owner may do. */
export default function Password({ route: { params = {} } }: PageProps<Params>) {
  const { nextScreen = '', type = '' } = params;
  const t = useText();
  const dispatch = useAppDispatch();
  const { id, username, email, loading } = useAppSelector(({ auth }) => auth);
  const [password, setPassword] = useState('');
  const [leftEmpty, setLeftEmpty] = useState(false);
  const [isRight, setIsRight] = useState(false);
  const opensAccount = type === '7-11' || nextScreen === 'NDID_Personal_Details';

  useEffect(() => {
    readChannel().then((channel) => {
      if (channel === 'NDID') recordScreen('kyc flow', screens.ndid);
      else if (channel === '7-11') recordScreen('kyc flow', screens.counter);
    });
  }, []);

  /** What the company has of the application comes first. Until then the page shows that it works. */
  const openApplication = async () => {
    dispatch(toggleAuthLoader(true));
    try {
      await resumeApplication(type, (step) => [isAtPhotos(step) ? photos : details, { type }]);
    } finally {
      dispatch(toggleAuthLoader(false));
    }
  };
  const leadOn = async (isHere: () => boolean) => {
    // Whoever comes back to this page finds nothing typed.
    setPassword('');
    if (!isHere()) return dispatch(toggleAuthLoader(false));
    if (opensAccount) return openApplication();
    const changes = nextScreen === 'NewPassword';
    const mobile = await storage.read('MOBILE');
    if (changes && !isRealNumber(mobile)) {
      // Without a number a link in a mail allows the new password. The check has left its loader on for this request.
      const refcode = referenceCode();
      return dispatch(requestChangePassword({ email, pop: true, message: 'changepassword', refcode }));
    }
    if (changes) push('Otp', { message: 'Change-Password', mobile: mobile ?? '', userId: id });
    else if (nextScreen) {
      // A password that was given is no page to come back to.
      if (ofSettings.includes(nextScreen)) backFrom('Password');
      go(nextScreen as RouteName, { ...params });
    } else setIsRight(true);
    dispatch(toggleAuthLoader(false));
  };
  const submit = async () => {
    const isHere = noteHere();
    const screen = (await readChannel()) === 'NDID' ? screens.ndid : screens.counter;
    record('tap_button', 'next', { screen });
    if (config.FIREBASE_ANALYTIC_EVENT === 'true') activityLog(`${screen} : next`, '');
    const done = (right: boolean) => right && leadOn(isHere);
    const check = { username, password, check: true, checkForBiometric: false, done };
    dispatch(opensAccount ? softOnboardingPasswordConfirmation(check) : login({ ...check, message: 'changepassword' }));
  };
  const home = () => goToTab('Feed');
  const close = () => {
    record('tap_button', 'icon close');
    activityLog(`${screens.ndid} : icon close`, '');
    home();
  };

  if (isRight) {
    return <NoticePage picture={success} title={t(texts.right)} action={{ content: t(texts.home), onPress: home }} />;
  }
  return (
    <PasswordForm
      leave={ofSettings.includes(nextScreen) ? { onPress: back } : { closes: true, onPress: close }}
      title={t(mapPassword.passwordTitle)}
      button={t(texts.ok)}
      password={password}
      onChange={setPassword}
      error={leftEmpty ? t(texts.empty) : undefined}
      onFocus={() => setLeftEmpty(false)}
      onBlur={() => {
        setLeftEmpty(password === '' && !loading);
        record('tap_input', 'password', { type: 'text input', more: { element_value: password !== '' } });
      }}
      onReveal={(wasHidden) =>
        record('tap_button', 'eye icon', {
          location: 'password field',
          more: { element_value: wasHidden ? 'show' : 'hide' },
        })
      }
      onSubmit={submit}
    />
  );
}
