import { randomInt, randomUUID } from 'node:crypto';
import { pattern_email } from '../src/shared/patterns.ts';
import { isRightWith, takeConfirmation } from './otp.ts';
import { byAddress } from './passwords.ts';
import type { Person } from './person.ts';
import { atMostTen, endLinks, referenceIn } from './proofs.ts';
import { type Call, open, own, Refusal } from './service.ts';
import type { Change, World } from './world.ts';

const minutes = 60_000;

/** A name or an address signs in: nobody gets one that somebody else has. */
export const isTaken = (world: World, person: Person, name: string) =>
  [byAddress(world, name), world.people.find(({ username }) => username === name.toLowerCase())].some(
    (owner) => owner && owner !== person,
  );

/** The link leads to a page with a button: programs that look through mails follow links as well. A new one ends the last. */
export function linkTo({ world, origin, person }: Call, change: Omit<Change, 'person' | 'until'>) {
  for (const [key, each] of world.changes) if (each.person === person) world.changes.delete(key);
  const key = randomUUID();
  world.changes.set(key, { ...change, person, until: Date.now() + 30 * minutes });
  return { label: 'ยืนยันการเปลี่ยนแปลง · Confirm the change', url: `${origin}/confirm/${key}` };
}

/** Tells the customer of a change, where they were reached before it. */
export const tellOfChange = (world: World, to: string, what: string) =>
  to &&
  world.send({
    kind: 'mail',
    to,
    title: 'Your details have been changed',
    text: `${what}\nหากท่านไม่ได้ดำเนินการ กรุณาติดต่อฝ่ายบริการลูกค้าทันที · If this was not you, please call us at once.`,
  });

const inHtml = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
const page = (words: string, button = '') => `<!doctype html>
<html lang="th"><meta name="viewport" content="width=device-width"><title>Varnel</title>
<body style="max-width:30em;margin:4em auto;padding:0 1em;font:18px/1.5 sans-serif">
<p>${words}</p>${button}`;
const isOver = 'ลิงก์นี้ใช้ไม่ได้แล้ว · This link is no longer good.';

/** Whoever presses twice, or looks at the mail again, reads that it is done. */
const told = ({ words }: Change) => page(`${inHtml(words)}<br>เรียบร้อยแล้ว · Done.`);

const changeOf = (world: World, key = '') => {
  const change = world.changes.get(key);
  return change && change.until > Date.now() ? change : undefined;
};

/** How signed-in customers change where they are reached, and what they sign in with. */
export const contactRoutes = [
  own('POST /customer/api/v2/change-requests/mobile-number/create', (call) => {
    const { world, person, body } = call;
    const mobile = `0${/^66(\d{9})$/.exec(String(body.mobile))?.[1] ?? ''}`;
    if (mobile.length !== 10) throw new Refusal(400, { message: 'หมายเลขโทรศัพท์ไม่ถูกต้อง · This is no mobile number.' });
    if (!person.email) throw new Refusal(400, { message: 'ไม่พบอีเมลของท่าน · We have no email address of yours.' });
    atMostTen(call, person, 'mails');
    const { token, OTP, referenceCodeOTP: referenceCode } = body;
    if (!isRightWith(world, person, { token, OTP, referenceCode }, body.mobile)) {
      throw new Refusal(400, { success: false, status: 'INVALID_OTP' });
    }
    const reference = `VR${String(randomInt(10_000)).padStart(4, '0')}`;
    const words = `หมายเลขโทรศัพท์ใหม่ · New mobile number: ${mobile}`;
    const apply = () => {
      person.mobile = mobile;
      tellOfChange(world, person.email, words);
    };
    world.send({
      kind: 'mail',
      to: person.email,
      title: `Change mobile number (Reference Code : ${reference})`,
      text: words,
      link: linkTo(call, { words, apply, opens: 'zolmapp://changeMobile' }),
    });
    return { success: true, referenceCodeEmail: reference };
  }),

  /** Goes where the app says, once a code to the number on record has come back. The same mail may be asked for again. */
  own('POST /email/api/emailNotifications/templates/change-email-and-username', (call) => {
    const { world, person, body } = call;
    const to = String(body.to).trim();
    if (!pattern_email.test(to)) throw new Refusal(400, { message: 'This is no email address.' });
    if (isTaken(world, person, to)) throw new Refusal(409, { message: 'This email has been registered.' });
    const asked = world.addresses.get(person);
    const isAgain = asked?.to === to && asked.until > Date.now();
    if (!isAgain && !takeConfirmation(world, person)) throw new Refusal(403);
    atMostTen(call, person, 'mails');
    if (!isAgain) world.addresses.set(person, { to, until: Date.now() + 10 * minutes });
    const words = `อีเมลใหม่ · New email address: ${to}`;
    const apply = () => {
      if (isTaken(world, person, to)) return false;
      tellOfChange(world, person.email, words);
      person.email = to.toLowerCase();
      endLinks(world, person);
      if (!body.asUsername) return;
      person.username = person.email;
      // Their tokens name somebody whom nobody knows any more.
      world.endOthers(person, '');
    };
    world.send({
      kind: 'mail',
      to,
      title: `Change email (Reference Code : VR${referenceIn(body.subject)})`,
      text: words,
      link: linkTo(call, { words, apply }),
    });
    return { success: true };
  }),

  own('PUT /customer/api/v1/me/changeUsername', ({ world, person, body }) => {
    const name = String(body.NewUsername);
    if (body.Username !== person.username) throw new Refusal(403);
    if (!/^(?=.*[a-z])[a-z\d@._+-]{8,100}$/.test(name)) {
      throw new Refusal(400, { message: 'รหัสผู้ใช้งานไม่ถูกต้อง · This username is not allowed.' });
    }
    if (isTaken(world, person, name)) return { status: 'taken' };
    person.username = name;
    tellOfChange(world, person.email, `รหัสผู้ใช้งานใหม่ · New username: ${name}`);
    return { status: 'success' };
  }),

  open('GET /confirm/:key', ({ world, part }) => {
    const change = changeOf(world, part.key);
    const button = '<form method="post"><button style="padding:.8em 2em;font:inherit">ยืนยัน · Confirm</button></form>';
    if (change?.isMade) return told(change);
    return change ? page(inHtml(change.words), button) : page(isOver);
  }),
  open('POST /confirm/:key', ({ world, part }) => {
    const change = changeOf(world, part.key);
    if (!change) return page(isOver);
    if (change.isMade) return told(change);
    if (change.apply() === false) {
      world.changes.delete(part.key ?? '');
      return page(isOver);
    }
    change.isMade = true;
    // On a phone the page opens the app by itself.
    if (change.opens) world.tell({ type: 'link', url: change.opens });
    return told(change);
  }),
];
