/*
 * Lets a signed-in customer replace the user name. TypedTwice collects the name and shows what
 * complaints finds; save then sends it, works out whether the change took effect and opens a page
 * for the result. If the answer leaves that open, the name now held for the customer's address is
 * looked up. After a change, the sign-in details kept on the phone are cleared before the page
 * moves on.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { back, go } from '@/navigation/go';
import { rememberedSignIn, sessionCredentials } from '@/platform/secrets';
import { get, put, statusOf } from '@/services/http';
import { authPaths } from '@/services/paths/authPaths';
import { chooseBiometry } from '@/services/session/biometricChoice';
import { toBase64 } from '@/shared/base64';
import { textTable } from '@/shared/textTable';
import { changeUsername, checkChangeUserName } from '@/shared/validation';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { TypedTwice } from '@/ui/account/TypedTwice';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Please enter your username', 'กรอกรหัสผู้ใช้งานของท่าน'],
  note: ['Please fill up the username you want to use.', 'กรุณากรอกรหัสผู้ใช้งานที่ต้องการใช้งาน'],
  username: ['Username', 'รหัสผู้ใช้งาน'],
  confirmation: ['Confirm Username', 'ยืนยันรหัสผู้ใช้งาน'],
  rules: [
    '1. Must be at least 8 characters long\n2. Must contain at least one lowercase character ( a-z )\n3. Eligible to use an email as a username\n4. Contain these characters',
    '1. ต้องมีความยาวอย่างน้อย 8 ตัวอักษร\n2. ต้องมีตัวอักษรพิมพ์เล็ก (a-z) อย่างน้อย 1 ตัวอักษร \n3. สามารถใช้อีเมลเป็นรหัสผู้ใช้งานได้ \n4. ประกอบด้วยอักขระดังต่อไปนี้',
  ],
  lower: ['Must contain lowercase character ( a-z )', 'ต้องมีตัวอักษรตัวพิมพ์เล็ก ( a-z )'],
  number: ['Eligible to use number ( 0-9 )', 'สามารถใช้ตัวเลขได้ ( 0-9 )'],
  signs: ['Eligible to use special characters (-) (_) (.)', 'สามารถใช้อักขระพิเศษดังนี้ได้ (-) (_) (.)'],
  length: ['Must be at least 8 characters long', 'ต้องมีความยาวอย่างน้อย 8 ตัวอักษร'],
  kind: [
    'Must contain at least one lowercase character ( a-z )',
    'ต้องประกอบด้วยตัวอักษรตัวพิมพ์เล็ก ( a-z )\nอย่างน้อย 1 ตัวอักษร',
  ],
  differs: ['Username does not match. Please try again.', 'รหัสผู้ใช้งานไม่ตรงกัน กรุณาลองอีกครั้ง'],
  save: ['Save', 'บันทึก'],
});

/** Phones write three full stops as one sign. */
const spelled = (name: string) => name.replaceAll('…', '...');

/** The validators always say something: of an empty name they say that it is right. */
const complaints = (name: string) => {
  // The validators' message for an empty name serves as the mark of a right one, so the check
  // compares messages and needs no wording of its own.
  const right = changeUsername('');
  const isAllowed = changeUsername(spelled(name)) === right && checkChangeUserName(name) === right;
  // Length is measured after spelling out the sign for three full stops: 'abcde…' has six
  // characters as typed but counts as eight and passes, while 'abc…' counts as six and doesn't. A
  // name can earn both complaints at once.
  return [...(spelled(name).length < 8 ? [texts.length] : []), ...(isAllowed ? [] : [texts.kind])];
};

/** Whether the customer of this address has the name by now: an answer that was lost, or an earlier one, didn't say. */
async function hasName(email: string, name: string) {
  // Base64 may contain +, / and =, which would change the meaning of a URL, hence the encoding on
  // top.
  const owner = await get<{ username: string }>(authPaths.getUsernameByEmail + encodeURIComponent(toBase64(email)));
  return owner.username === name;
}

/** The name that this phone remembers opens nothing any more, neither typed nor by face or finger. */
const forgetName = () =>
  Promise.allSettled([rememberedSignIn.clear(), sessionCredentials.clear(), chooseBiometry(undefined)]);

/** Another name to sign in with. */
export default function NewUsername() {
  const t = useText();
  const { username, email } = useAppSelector(({ auth }) => auth);
  const [busy, setBusy] = useState(false);
  const save = async (typed: string) => {
    setBusy(true);
    // The spelled-out name is used for the request and for the later lookup alike, so that hasName
    // compares with what was really sent.
    const name = spelled(typed);
    const params = { Username: username, NewUsername: name };
    const answer = await put<{ status: string }>(authPaths.putChangeUsername, { params });
    // The body counts only with a status below 300. A status that is no number becomes NaN, fails
    // the comparison and leaves said undefined as well.
    const said = Number(statusOf(answer)) < 300 ? answer.status : undefined;
    // The lookup runs only in doubt: 'success' and 'taken' settle the matter without it, while
    // undefined or any other word asks hasName.
    const isChanged = said === 'success' || (said !== 'taken' && (await hasName(email, name)));
    // Awaited so that the clearing has ended before the next page opens. As forgetName uses
    // allSettled, one store that fails to clear neither stops the others nor keeps the customer
    // here.
    if (isChanged) await forgetName();
    setBusy(false);
    if (isChanged) go('changeSuccess');
    else go(said === 'taken' ? 'checkErorOkta' : 'changeEror');
  };
  const rules = (
    <AppText type="t14" style={styles.rules}>
      {[t(texts.rules), ...[texts.lower, texts.number, texts.signs].map((rule) => `    •  ${t(rule)}`)].join('\n')}
    </AppText>
  );
  return (
    <TypedTwice
      title={t(texts.title)}
      note={t(texts.note)}
      icon="user"
      labels={[texts.username, texts.confirmation]}
      complaints={complaints}
      isFree
      differs={texts.differs}
      rules={rules}
      button={t(texts.save)}
      busy={busy}
      onBack={back}
      onSubmit={save}
    />
  );
}

const styles = StyleSheet.create({ rules: { paddingTop: size(8), color: tone.white } });
