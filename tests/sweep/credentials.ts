import { expect } from 'vitest';
import { laterOn, type Phone } from '../browser.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, type Road, shown } from './sweep.ts';

const person = ({ server }: Pick<Phone, 'server'>, key: string) =>
  server.world.people.find((each) => each.key === key) ?? expect.fail();
const field = ({ page }: Phone, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true });

/** What somebody wants to have. No page says that it holds unless the service has it. Then they want something else. */
let wanted = '';
function want(current: string, make: (digits: string) => string) {
  if (wanted === '' || wanted === current) wanted = make(Math.random().toString().slice(2, 8));
  return wanted;
}
async function typeTwice(it: Phone, value: string, names: [string, string], save: string) {
  for (const name of names) await field(it, name).fill(value);
  await button(it, save).click();
}
const newPassword = (digits: string) => `Ab${digits}`;
const password: [string, string] = ['รหัสผ่าน', 'ยืนยันรหัสผ่าน'];
const address: [string, string] = ['อีเมล', 'ยืนยันอีเมล'];

const prepare: Road['prepare'] = async () => {
  wanted = '';
};
/** Each time that the last page says so, it has to be true. */
const endedAfter =
  (last: string, first: string, value: (it: Phone) => string): Road['hasEnded'] =>
  async (it, seen) => {
    if (seen.at(-1) !== last) return false;
    expect(value(it)).toBe(wanted);
    return !seen.slice(seen.lastIndexOf(first)).some((each) => each.startsWith('('));
  };
const passwordOf = (key: string) => (it: Phone) => person(it, key).password;
const toLogin = (it: Phone) => button(it, 'ลงชื่อเข้าใช้').click();

const forgotten = (key: string, account: string): Road['steps'] => ({
  Login: (it) => it.page.getByRole('link', { name: /ลืมรหัส/ }).click(),
  async select_account_type_forgot(it) {
    await it.page.getByRole('radio', { name: account, exact: true }).click();
    await button(it, 'ถัดไป').click();
  },
  async select_forgot(it) {
    await it.page.getByRole('radio', { name: 'ลืมรหัสผ่าน' }).click();
    await button(it, 'ถัดไป').click();
  },
  async Email(it) {
    await field(it, 'อีเมล').fill(person(it, key).email);
    await button(it, 'ถัดไป').click();
  },
  Otp: typeCode,
  /** Whoever finds the link used up asks for another one. */
  async SuccessEmail({ server }) {
    const mail = server.world.inbox.find(({ link }) => link);
    await fetch(`${server.url}/demo/inbox/${mail?.id}`, { method: 'POST' });
  },
  NewPassword: (it) => typeTwice(it, want(person(it, key).password, newPassword), password, 'ตกลง'),
});
/** Somebody forgets the password again and again, until nothing went wrong on the way to a new one. */
export const forgettingPassword = (key: string, account: string, end: string): Road => ({
  prepare,
  steps: { ...forgotten(key, account), [end]: toLogin },
  hasEnded: endedAfter(end, 'Login', passwordOf(key)),
});

/** A member gives another address each time, and a new password through the link that goes there. */
export const forgettingName: Road = {
  prepare,
  steps: {
    ...forgotten('5', 'บัญชีกองทุนสำรองเลี้ยง\u2060ชีพ'),
    select_forgot: (it) => button(it, 'ถัดไป').click(),
    async nouser_pvd(it) {
      for (const [name, code] of [
        ['รหัสบริษัท', 'DEMO'],
        ['รหัสพนักงาน', '2001'],
        ['เลขที่อ้างอิง', 'R2001'],
      ] as const) {
        await field(it, name).fill(code);
      }
      await button(it, 'ถัดไป').click();
    },
    confirm_email_forgot_pvd: (it) => button(it, 'เปลี่ยนอีเมล').click(),
    email_pvd: (it) => typeTwice(it, `gan${Math.random().toString().slice(2, 8)}@example.com`, address, 'บันทึก'),
    transaction_fail_change_email: (it) => button(it, 'ลองอีกครั้ง').click(),
    Success: toLogin,
  },
  hasEnded: endedAfter('Success', 'Login', passwordOf('5')),
};

/** What a signed-in customer changes: its row in the settings, the page that says so, and what is on record. */
const changes = {
  password: { row: 'เปลี่ยนรหัสผ่าน', end: 'changeSelfPasswordSuccess' },
  mobile: { row: 'เปลี่ยนหมายเลขโทรศัพท์', end: 'changeMobileSuccess' },
  email: { row: 'เปลี่ยนอีเมล', end: 'Feed' },
} as const;
const open = (name: string) => async (it: Phone) => it.server.world.tell({ type: 'open', name });

/** Signed-in customers change one thing again and again. They know the password that is right now. */
export function changing(what: keyof typeof changes): Road {
  const { row, end } = changes[what];
  const mali = (it: Phone) => person(it, 'A');
  const confirm = async (it: Phone) => {
    await laterOn(it.page);
    await field(it, 'รหัสผ่าน').fill(mali(it).password);
    await button(it, 'ถัดไป').click();
  };
  const again = (it: Phone) => press(it, 'ลองอีกครั้ง');
  return {
    prepare,
    async begin(it) {
      await it.signIn();
      await it.shows('Feed');
      await open('AppSettings')(it);
      await it.shows('AppSettings');
    },
    steps: {
      ...signInSteps('mali'),
      async Login(it) {
        await laterOn(it.page);
        await it.page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').fill(mali(it).username);
        await it.page.getByLabel('รหัสผ่าน', { exact: true }).fill(mali(it).password);
        await button(it, 'เข้าสู่ระบบ').click();
      },
      Feed: open('AppSettings'),
      AppSettings: (it) => press(it, row),
      Password: confirm,
      oldSelfPassword: confirm,
      newSelfPassword: (it) => typeTwice(it, want(mali(it).password, newPassword), password, 'บันทึก'),
      async newMobile(it) {
        await field(it, 'หมายเลขโทรศัพท์').fill(want(mali(it).mobile, (digits) => `0823${digits}`));
        await button(it, 'บันทึก').click();
      },
      newEmail: (it) =>
        typeTwice(
          it,
          want(mali(it).email, (digits) => `mali${digits}@example.com`),
          address,
          'บันทึก',
        ),
      new_otp: typeCode,
      changePasswordError: again,
      changeMobileError: again,
      changeEmailEror: again,
      async confirmChangeEmail(it) {
        if (!(await shown(it, /รหัสอ้างอิง : VR\d{4}/).count())) return press(it, 'ส่งอีเมลอีกครั้ง');
        // The page behind the link is the browser's own: it is tried again at the next look.
        const signal = AbortSignal.timeout(2000);
        const url = it.server.world.inbox.find(({ link }) => link)?.link?.url ?? '';
        await fetch(url, { method: 'POST', signal }).catch(() => {});
        // The app has no page for the end of this one.
        if (what === 'email' && mali(it).email === wanted) await open('Feed')(it);
      },
      changeSelfPasswordSuccess: open('AppSettings'),
      changeMobileSuccess: open('AppSettings'),
    },
    async hasEnded(it, seen) {
      // A sign-in leads there as well.
      if (what === 'email' && seen.at(-2) !== 'confirmChangeEmail') return false;
      return endedAfter(end, 'AppSettings', () => mali(it)[what])(it, seen);
    },
  };
}
