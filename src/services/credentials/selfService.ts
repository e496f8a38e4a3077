import { rememberedSignIn } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { localNumber, withCountryCode } from '@/shared/mobileNumber';
import { store } from '@/store';
import { getUpdateProfile } from '@/store/slices/profile';
import { saysWhy } from '../answer';
import { get, post, statusOf } from '../http';
import { askForMail, referenceCode } from '../mail';
import { isNo, isYes } from '../outcome';
import { authPaths } from '../paths/authPaths';

/** A code that was sent, by its reference and its token. Without a token none was: the service says why instead. */
export interface SentCode {
  token: string;
  reference: string;
}

const toService = (mobile: string) => withCountryCode(localNumber(mobile));

/** Has a code sent. Undefined when the service gave no answer. */
export async function requestCode(mobile: string): Promise<SentCode | undefined> {
  const params = { countryCode: 'TH', langCode: 'TH', mobile: toService(mobile) };
  const answer = await post<{ token: string; referenceCode: string; message: string }>(authPaths.requestCode, {
    params,
  });
  const { token = '', referenceCode: reference, error, message } = answer;
  if (statusOf(answer) === 200 && token && reference) return { token, reference };
  const refusals: { message?: string }[] = Array.isArray(error) ? error : [{ message }];
  const refusal = Number(statusOf(answer)) < 500 && refusals[0]?.message;
  return refusal ? { token: '', reference: refusal } : undefined;
}

/** Whether a code is right. Undefined when the service gave no answer, or none that can be understood. */
export async function isCodeRight({ token, reference }: SentCode, code: string) {
  const params = { referenceCode: reference, OTP: code, token };
  const { success } = await post<{ success: unknown }>(authPaths.checkCode, { params });
  return isYes(success) || (isNo(success) ? false : undefined);
}

/** Where the customer is reached today. Undefined when nobody could say. */
export async function readContacts() {
  const { data } = await get<{ data: { mobile?: string; email?: string } }>(authPaths.getContacts);
  return data && { mobile: localNumber(data.mobile ?? ''), email: data.email ?? '' };
}

const pending = 'changeMobileData';

/**
 * Asks for a new number. The service takes it once the button behind the link in a mail has been pressed: its reference
 * comes back, or "wrong" for the code, or what else was wrong.
 */
export async function requestNewNumber({ token, reference }: SentCode, code: string, mobile: string) {
  const params = { token, OTP: code, referenceCodeOTP: reference, mobile: toService(mobile) };
  const before = await storage.read(pending);
  // Noted first: the mail may come although the answer gets lost.
  const userId = store.getState().auth.id;
  await storage.write(pending, JSON.stringify({ userId, mobile: localNumber(mobile) }));
  const answer = await post<{ referenceCodeEmail: string; success: unknown; message: string }>(
    authPaths.requestNewNumber,
    { params },
  );
  const { referenceCodeEmail, success } = answer;
  const message = saysWhy({ message: answer.message }) && answer.message;
  const status = statusOf(answer) ?? 500;
  if (status === 200 && referenceCodeEmail) return { referenceCodeEmail };
  const wrong = isNo(success) && !message;
  if (status >= 500 || !(wrong || message)) return {};
  await storage.write(pending, before ?? '');
  return wrong ? { wrong } : { trouble: message };
}

/** Whose new number waits for the button in the mail. */
export const whoAwaitsNumber = async (): Promise<{ userId: string; mobile: string } | null> =>
  JSON.parse((await storage.read(pending)) || 'null');

/** Whether the number that this customer has asked for is the one on record now. Said once. */
export async function hasNewNumber() {
  const asked = await whoAwaitsNumber();
  if (!asked || asked.userId !== store.getState().auth.id) return false;
  if ((await readContacts())?.mobile !== asked.mobile) return false;
  await storage.remove(pending);
  await storage.write('MOBILE', asked.mobile);
  store.dispatch(getUpdateProfile());
  return true;
}

/**
 * Has a new address confirmed by the link in a mail that goes there. The reference of the mail once it is on its way,
 * "taken" for the address of somebody else, "late" when the code before it is no longer good.
 */
export async function sendNewAddress(address: string, asUsername?: boolean) {
  const code = referenceCode();
  const { status, isSent } = await askForMail(authPaths.sendNewAddress, {
    subject: `Change email (Reference Code : VR${code})`,
    to: address,
    customerName: address,
    ...(asUsername && { asUsername }),
  });
  if (status === 409) return 'taken';
  if (status === 403) return 'late';
  if (!isSent) return undefined;
  // The name that the sign-in page remembers soon opens nothing.
  if (asUsername) await rememberedSignIn.clear().catch(() => {});
  return `VR${code}`;
}
