import notFound from '@/assets/pictures/notice-not-found';
import question from '@/assets/pictures/notice-question';
import refused from '@/assets/pictures/notice-refused';
import success from '@/assets/pictures/notice-success';
import { back, go, goToTab, push } from '@/navigation/go';
import type { RouteName } from '@/navigation/pages';
import { config } from '@/platform/config';
import { recordTap } from '@/services/activity';
import { sendMail } from '@/services/mail';
import { authPaths } from '@/services/paths/authPaths';
import { chooseBiometry } from '@/services/session/biometricChoice';
import { startAnew } from '@/services/session/session';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { isOpen } from '@/store/slices/navigation';

/** The words of a control, and what it does. */
type Control = readonly [words: TextEntry, run: () => unknown];

export interface NoticeEntry {
  picture: string;
  title: TextEntry;
  text: TextEntry;
  /** Opened for an e-mail address, it has other words. */
  ofEmail?: Pick<NoticeEntry, 'title' | 'text'>;
  /** An arrow leads back as well. */
  hasArrow?: true;
  /** Stands before the button. */
  before?: Control;
  /** Without one the button calls the call centre. */
  action?: Control;
  /** Another button calls it. */
  calls?: true;
  /** Sends what has happened to the call centre. */
  reports?: true;
  link?: Control;
  onOpen?: () => unknown;
}

const texts = textTable({
  unable: ['Unable to proceed', 'ขออภัย\nไม่สามารถดำเนินการต่อได้'],
  failed: ['Unable to proceed', 'ทำรายการไม่สำเร็จ'],
  tryAgain: ['We are unable to process with your\nrequest, please try again.', 'ขออภัยท่านทำรายการไม่สำเร็จ\nกรุณาลองอีกครั้ง'],
  again: ['Try again', 'ลองอีกครั้ง'],
  changeEmail: ['Change email', 'แก้ไขอีเมล'],
  changeUsername: ['Change username', 'แก้ไขรหัสผู้ใช้งาน'],
  changePassword: ['Change password', 'แก้ไขรหัสผ่าน'],
  changeNumber: ['Change mobile number', 'แก้ไขเบอร์โทรศัพท์'],
  toLogin: ['Back to login page', 'กลับไปยังหน้าเข้าสู่ระบบ'],
  goToLogin: ['Go back to login page', 'กลับไปยังหน้าเข้าสู่ระบบ'],
  backToLogin: ['Back to log in page', 'กลับไปยังหน้าเข้าสู่ระบบ'],
  toHome: ['Back to home', 'กลับไปยังหน้าแรก'],
  toMenu: ['Back to menu', 'กลับไปยังหน้าเมนู'],
  toAccounts: ['Back to select an account', 'กลับไปยังหน้าเลือกบัญชี'],
  ok: ['OK', 'ตกลง'],
  signIn: ['OK', 'ลงชื่อเข้าใช้'],
  signInAgain: ['Ok', 'ลงชื่อเข้าใช้'],
});

/** Ends with the number of the call centre. */
const withNumber = ({ english, thai }: TextEntry, stop = ''): TextEntry => ({
  english: english + config.CALL_CENTER + stop,
  thai: thai + config.CALL_CENTER,
});
const contact = withNumber({
  english: 'If you have any questions or\nconcerns, please contact Call Center\nMonday - Friday  8:30 - 17:00\nTel. ',
  thai: 'หากมีข้อสงสัยหรือต้องการ\nสอบถามรายละเอียดเพิ่มเติม\nกรุณาติดต่อฝ่ายบริการลูกค้า\nจันทร์ - ศุกร์  8:30 - 17:00\nโทร ',
});

/** The reports know all of these pages by one name. */
const reported = { section: 'convert customer flow', screen: 'agent login not allow message' };
export const recordCall = () => recordTap({ ...reported, element: 'contact call center' });
const restartAndRecord = () => {
  recordTap({ ...reported, element: 'back to feed', type: 'text' });
  return startAnew();
};

const to = (name: RouteName) => () => go(name);
/** Back to what was typed. Who hasn't come from there gives the password first: the app may lie open. */
const toChange = (name: 'newEmail' | 'newMobile' | 'newUsername') => () =>
  isOpen(store.getState(), name) ? go(name) : push('Password', { nextScreen: name });
const menu: Control = [texts.toMenu, () => goToTab('Settings')];
const login: Control = [texts.toLogin, restartAndRecord];
const again = (name: RouteName): Control => [texts.again, to(name)];
/** The next start asks for the new password: nobody is signed in by face or finger with the old one. */
const forgetBiometry = () => chooseBiometry(undefined).catch(() => {});

function tellOfPassword() {
  const { username, email } = store.getState().auth;
  const subject = 'Successfully changed password';
  sendMail(authPaths.sendPasswordChangedMigrate, { subject, to: email, customerName: username });
}

const notAvailable = {
  picture: notFound,
  title: {
    english: 'We are sorry,\nthis account is not\navailable on Varnel TH App',
    thai: 'ขออภัย\nบัญชีนี้ไม่สามารถใช้งาน\nบน Varnel TH ได้',
  },
  text: contact,
};
const passwordChanged = {
  picture: success,
  title: { english: 'Change password \nsuccess', thai: 'เปลี่ยนรหัสผ่าน\nสำเร็จ' },
  text: { english: 'Please use new password to login', thai: 'กรุณาใช้รหัสผ่านใหม่ของท่าน\nในการล็อกอิน' },
  action: [texts.signInAgain, startAnew],
  onOpen: forgetBiometry,
} as const;
const failed = { picture: refused, title: texts.failed, text: texts.tryAgain };
const taken = { picture: refused, title: texts.failed, link: menu };
const registerAnew = {
  english: 'please go to\n"Register New Account"\non the login page.',
  thai: 'เพื่อเข้าใช้งาน ท่านสามารถทำได้โดยการ\n"ลงทะเบียนผู้ใช้งานใหม่"\nบนหน้าเข้าสู่ระบบ',
};

/** Each page that only says how something has ended, by its name. */
export const notices = {
  // Forgotten credentials
  unable_to_proceed_forgot: { picture: refused, title: texts.unable, text: contact, link: login },
  unable_to_send_email_dummy: {
    picture: refused,
    title: texts.unable,
    text: {
      english: `Your email is invalid. Please register\nagain to use Provident Fund.\n\n${contact.english}`,
      thai: `อีเมลของท่านในระบบไม่ถูกต้อง\nกรุณาลงทะเบียนผู้ใช้งานใหม่\nเพื่อใช้งานกองทุนสำรองเลี้ยงชีพ\n\n${contact.thai}`,
    },
    link: login,
  },
  unsuccess_changemail: {
    picture: refused,
    title: texts.failed,
    text: {
      english: 'This email has been registered on\nprovident fund account.\nPlease fill in your email again.',
      thai: 'อีเมลนี้ถูกลงทะเบียนใช้งาน\nกองทุนสำรองเลี้ยงชีพแล้ว\nกรุณาระบุอีเมล\nที่ท่านต้องการใช้งานใหม่',
    },
    action: [texts.changeEmail, to('email_pvd')],
    link: [texts.goToLogin, restartAndRecord],
  },
  incorrectusertype: {
    picture: question,
    title: { english: 'Unable to proceed', thai: 'ขออภัย\nไม่สามารถทำรายการได้' },
    text: {
      english:
        'You select the wrong account.\nPlease click “Back to select\nan account” to select the\naccount you wish to proceed.',
      thai: 'ท่านเลือกบัญชีไม่ถูกต้อง กรุณากด\n"กลับไปยังหน้าเลือกบัญชี"\nเพื่อเลือกบัญชีที่ท่านต้องการ\nทำรายการใหม่',
    },
    hasArrow: true,
    before: [texts.toAccounts, to('select_account_type_forgot')],
    action: [texts.ok, back],
  },
  nomigrate: { ...notAvailable, link: login },
  Not_available_acc: { ...notAvailable, link: [texts.toHome, restartAndRecord] },
  succeseChangepassword: passwordChanged,
  Success: passwordChanged,
  unable_user_in_okta: {
    picture: refused,
    title: texts.unable,
    text: withNumber(
      {
        english:
          'Please go to\n"Register New Account"\non the login page\nor contact Call Center\nMonday-Friday 8:30 - 17:00 \nTel. ',
        thai: 'กรุณา “ลงทะเบียนผู้ใช้งานใหม่”\nที่หน้าเข้าสู่ระบบ\nหรือติดต่อฝ่ายบริการลูกค้า\nจันทร์ - ศุกร์  8:30 - 17:00\nโทร ',
      },
      '.',
    ),
    link: login,
  },
  transaction_fail_change_email: {
    picture: refused,
    title: texts.failed,
    text: {
      english: 'We are unable to proceed with your\nrequest. Please try again.',
      thai: texts.tryAgain.thai,
    },
    action: again('email_pvd'),
    link: [texts.goToLogin, restartAndRecord],
  },

  // Changes by who is signed in
  checkusertype: {
    picture: refused,
    title: {
      english: 'Unfortunately,\nyou cannot change\nyour password.',
      thai: 'ขออภัย\nท่านไม่สามารถทำการ\nเปลี่ยนแปลงรหัสผ่านได้',
    },
    text: {
      english: `If you would like to change\nyour password, ${registerAnew.english}`,
      thai: `หากท่านต้องการเปลี่ยนแปลงรหัสผ่าน\n${registerAnew.thai}`,
    },
    ofEmail: {
      title: {
        english: 'Unfortunately,\nyou cannot change\nyour email and username.',
        thai: 'ขออภัย\nท่านไม่สามารถทำการ\nเปลี่ยนแปลงอีเมล\nและรหัสผู้ใช้งานได้',
      },
      text: {
        english: `If you would like to change\nyour email, ${registerAnew.english}`,
        thai: `หากท่านต้องการเปลี่ยนแปลงอีเมล\n${registerAnew.thai}`,
      },
    },
    hasArrow: true,
    before: [texts.backToLogin, startAnew],
    action: [texts.ok, menu[1]],
  },
  changeSuccess: {
    picture: success,
    title: { english: 'Change username\nsuccess', thai: 'เปลี่ยนรหัสผู้ใช้งาน\nสำเร็จ' },
    text: { english: 'Please use new username\nto log in', thai: 'กรุณาใช้รหัสผู้ใช้งานใหม่ของท่าน\nในการล็อกอิน' },
    action: [texts.signIn, startAnew],
  },
  checkErorOkta: {
    ...taken,
    text: {
      english: 'This username has been registered.\nPlease use another username\nto log in again.',
      thai: 'รหัสผู้ใช้งานนี้ถูกลงทะเบียนใช้งานแล้ว\nกรุณาระบุรหัสผู้ใช้งาน\nที่ท่านต้องการใช้งานใหม่',
    },
    action: [texts.changeUsername, toChange('newUsername')],
  },
  changeEror: { ...failed, action: [texts.again, toChange('newUsername')], reports: true },
  registeredEmail: {
    ...taken,
    text: {
      english: 'This email has been registered.\nPlease fill in your email again.',
      thai: 'อีเมลนี้ถูกลงทะเบียนใช้งานแล้ว\nกรุณาระบุอีเมล\nที่ท่านต้องการใช้งานใหม่',
    },
    action: [texts.changeEmail, toChange('newEmail')],
  },
  successUpdateEmail: {
    picture: success,
    title: { english: 'Change email\nsuccess', thai: 'เปลี่ยนอีเมล\nสำเร็จ' },
    text: { english: 'You can use your\nnew email next time.', thai: 'ท่านสามารถใช้งานอีเมลใหม่\nของท่านในครั้งต่อไป' },
    action: [texts.ok, startAnew],
  },
  changeEmailEror: { ...failed, action: [texts.again, toChange('newEmail')], reports: true },
  emailErrorOkta: {
    ...taken,
    text: {
      english: 'This email has been registered.\nPlease use another username\nto log in again.',
      thai: 'อีเมลนี้ถูกลงทะเบียนใช้งานแล้ว\nกรุณาระบุรหัสผู้ใช้งาน\nที่ท่านต้องการใช้งานใหม่',
    },
    action: [texts.changeEmail, toChange('newEmail')],
  },
  changePasswordError: { ...failed, action: [texts.again, back], calls: true },
  changeMobileError: { ...failed, action: [texts.again, back], calls: true },
  changeSelfPasswordSuccess: {
    picture: success,
    title: { english: 'Your password has been\nchanged successfully!', thai: 'เปลี่ยนรหัสผ่าน\nสำเร็จ' },
    text: { english: 'Please use your new password\nto log in.', thai: 'กรุณาใช้รหัสผ่านใหม่ของท่าน\nในการล็อกอิน' },
    action: [texts.signIn, startAnew],
    onOpen: tellOfPassword,
  },
  changeSelfPasswordErrorOkta: {
    ...taken,
    text: {
      english: 'New and old passwords must\nnot match. Please enter the new\npassword again.',
      thai: 'รหัสผ่านนี้ตรงกับรหัสผ่านปัจจุบัน\nกรุณากรอกรหัสผ่าน\nที่ท่านต้องการใช้งานใหม่',
    },
    action: [texts.changePassword, back],
  },
  changeMobileSuccess: {
    picture: success,
    title: {
      english: 'Your mobile number has been\nchanged successfully!',
      thai: 'เปลี่ยนเบอร์โทรศัพท์สำเร็จ\nสำเร็จ',
    },
    text: {
      english: 'Please use your new mobile number\nto verify the OTP.',
      thai: 'กรุณาใช้เบอร์โทรศัพท์ใหม่ของท่าน\nในการยืนยัน OTP ครั้งต่อไป',
    },
    action: [texts.ok, () => goToTab('Feed')],
  },
  mobileErrorOkta: {
    ...taken,
    text: {
      english: 'The mobile number you entered\nhas already been registered.\nPlease try again.',
      thai: 'เบอร์โทรศัพท์นี้ถูกลงทะเบียนใช้งานแล้ว\nกรุณาระบุเบอร์โทรศัพท์\nที่ท่านต้องการใช้งานใหม่',
    },
    action: [texts.changeNumber, toChange('newMobile')],
  },
} as const satisfies Partial<Record<RouteName, NoticeEntry>>;
