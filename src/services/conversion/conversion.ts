import { go, reset } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { Next } from '@/navigation/pages';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { type TextEntry, text } from '@/shared/language';
import { isRealNumber, localNumber } from '@/shared/mobileNumber';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import type { FernlinkState } from '@/store/slices/fernlink';
import { showAlert } from '@/store/slices/global';
import { hasComeAlong } from '../account-opening/handedIn';
import { askForMail, phoneFields, referenceCode } from '../mail';
import { authPaths } from '../paths/authPaths';
import { openSignIn } from '../session/session';

const texts = textTable({
  sent: ['Link is sent to verify your account.', 'เราได้ส่งลิ้งก์ยืนยันตัวตน ไปที่อีเมลของท่าน'],
  along: ['You have already verified your identity on another phone', 'ท่านได้ยืนยันตัวตนบนโทรศัพท์เครื่องอื่นเรียบร้อยแล้ว'],
  signIn: ['Please log in', 'กรุณาเข้าสู่ระบบ'],
});
const news = (title: TextEntry, message = '') => ({ type: 'info', title: text(title), message }) as const;

/** A customer of the earlier systems on the way into this app. */
export type EarlierRecord = NonNullable<FernlinkState['userDetails_Fernlink']>;
export type EarlierAccount = NonNullable<EarlierRecord['unitHolderAll']>[number];

/** The accounts as the service takes them over. */
export const takenAlong = (accounts: readonly EarlierAccount[]) =>
  accounts.map((account) => ({
    AgentNo: account.AgentNo,
    UnitholderId: account.UnitholderId,
    UnitholderMain_Flag: account.UnitholderMain_Flag,
    UnitholderName: account.UnitholderName || '-',
    UnitholderNo: account.UnitholderNo,
    UnitholderType: account.UnitholderType,
    RiskLevel: account.newRiskLevel ?? account.RiskLevel ?? null,
  }));

/** Where those systems reach the customer: empty for a placeholder. */
export function contactsOf({ email = '', email_dummy_flag, mobile }: NonNullable<EarlierRecord['inquiry']> = {}) {
  const isPlaceholder = email_dummy_flag === 'Y' || ['dummy', config.PLACEHOLDER_EMAIL].includes(email);
  return { email: isPlaceholder ? '' : email, mobile: isRealNumber(mobile) ? localNumber(mobile ?? '') : '' };
}
/** The number that codes go to: the one that has taken one here, else that on record. */
export async function numberForCodes() {
  const { auth, fernlinkReducer } = store.getState();
  const taken = await storage.read(`${auth.id}_raw_mobile_no`);
  return localNumber(taken ?? '') || contactsOf(fernlinkReducer.userDetails_Fernlink?.inquiry).mobile;
}
export type Contacts = ReturnType<typeof contactsOf>;

/** How somebody can prove who they are: the name of that way in the records, and the page where it begins. */
export function conversionRoute(customerType: string, contacts: Contacts): { flow: string; page: NonNullable<Next> } {
  const { email, mobile } = contacts;
  const known = mobile ? (email ? 'MOBILE_AND_EMAIL' : 'MOBILE_ONLY') : email ? 'EMAIL_ONLY' : 'NO_MOBILE_AND_EMAIL';
  const isFund = customerType === 'MF';
  const given = { ...contacts, customerType };
  const page: NonNullable<Next> =
    mobile || email
      ? [isFund && mobile && email ? 'Confirm_acc' : 'Confirm_acc_none_radio', given]
      : isFund
        ? ['Confirm_acc_intro']
        : ['WhatIsYourNationality_CC', { isConvertCustomerFlow: 'true' }];
  return { flow: `${customerType}_${known}`, page };
}

/** Without what is missing: the service has it from elsewhere, and would take an empty text for an answer. */
const filled = (fields: object) => Object.fromEntries(Object.entries(fields).filter(([, value]) => value));

/** Where this phone keeps the address of the mail whose button it waits for. What a form stores proves no mail. */
const awaited = (id: string) => `${id}_awaits_button`;

/** Sends the link that confirms the account. Its reference code, or undefined when none went out: `onRefusal` hears why. */
export async function sendConversionMail(address: string, onRefusal?: (why: string) => void) {
  const { id, username, firstNameTh, lastNameTh, userRefNo, customerType } = store.getState().auth;
  const code = referenceCode();
  const { isSent, why } = await askForMail(authPaths.sendVerifyEmailForConvertCustomer, {
    subject: `โปรดยืนยันตัวตนของท่าน Confirm your identity (Reference Code : VR${code})`,
    customerName: `${firstNameTh} ${lastNameTh}`,
    confirmMessageTH: 'กรุณาคลิ้ก link ด้านล่างเพื่อยืนยันตัวตนของท่าน',
    confirmMessageEN: 'Please click on the link below to verify your identity.',
    userId: id,
    email: address,
    to: address,
    username,
    ...filled({
      token: await storage.read('FID'),
      userRefNo,
      customerType,
      mobile: await storage.read(`${id}_mobile_no`),
    }),
    ...(await phoneFields()),
  });
  if (!isSent) return void onRefusal?.(why);
  await storage.write(awaited(id), address).catch(() => {});
  return code;
}

/**
 * The phone that asked for the mail keeps its address until the end, so that whichever sign-in follows the button ends it.
 * Whoever has come along on another phone may have a new address since: then there is nothing left to tell.
 */
export const awaitsEnd = async (id: string, email: string) =>
  (await storage.read(awaited(id)))?.trim().toLowerCase() === email.toLowerCase();
export const stopAwaiting = (id: string) => storage.remove(awaited(id));
export async function congratulate() {
  await stopAwaiting(store.getState().auth.id);
  reset('Status_done');
}

/**
 * Only a mail that has gone out leads to the page that tells of it. Where none did, the page in front can try again, unless
 * there is nothing left to confirm.
 */
export async function openConversionMail(address: string) {
  const isHere = noteHere();
  let refusal = '';
  const refcode = await sendConversionMail(address, (why) => {
    refusal = why;
  });
  if (!isHere()) return false;
  if (!refcode) {
    const isAlong = await hasComeAlong();
    if (isHere() && isAlong) openSignIn(news(texts.along, text(texts.signIn)));
    else if (isHere()) store.dispatch(showAlert(refusal));
    return false;
  }
  store.dispatch(showAlert(news(texts.sent)));
  const params = { data: 'VerifyExistUser_cc', username: address, email: '', refcode } as const;
  go('Converted_customer', { screen: 'Send_email', params });
  return true;
}
