import { laserCodes } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { calendarDay } from '@/shared/dates';
import { store } from '@/store';

/**
 * What somebody has typed while opening an account stays on the phone, so that they can go on another day. Keys begin with the
 * customer's id. The laser code of an ID card opens doors elsewhere: it lies with the secrets, and joins its record on reading.
 */
export async function storeRecord(key: string, text: string) {
  const { lazerCode, ...record } = JSON.parse(text);
  await laserCodes.set(key, lazerCode);
  await storage.write(key, JSON.stringify(record));
}

/** Where the date of birth is kept that somebody told while they made an account for this address. */
export const toldBirthDateKey = (email: string) => `${email.toLowerCase()}_birthDate`;
/** The same of the customer, in ISO: it lies there as "05-03-1990". Empty when nothing was told on this phone. */
export async function toldBirthday() {
  const told = await storage.read(toldBirthDateKey(store.getState().auth.email));
  return calendarDay(told?.split('-').reverse().join('-'));
}

export const save_milestone = (key: string, value: string) => storage.write(key, value);

/** Writes down one part of an application. */
export const write = {
  stored_qr_code: save_milestone,
  stored_identity_detail: storeRecord,
  stored_personal_detail: storeRecord,
  stored_spouse_detail: storeRecord,
  stored_residential_address: storeRecord,
  stored_contact_address: storeRecord,
  stored_occupation_detail: storeRecord,
  stored_workplace_address: storeRecord,
  stored_document_address: storeRecord,
  stored_bank_detail: storeRecord,
};
export const remove_spouse_detail = async (key: string) => void (await storage.remove(key));

/** A record as it was stored; undefined when nothing is, or nothing that can be read. */
export async function storedRecord<Stored extends object>(key: string): Promise<Stored | undefined> {
  try {
    const record = JSON.parse((await storage.read(key)) ?? 'null');
    if (!record) return undefined;
    const lazerCode = await laserCodes.get(key);
    return lazerCode === undefined ? record : { ...record, lazerCode };
  } catch {
    return undefined;
  }
}

/** New fields replace the old ones, the others stay. */
export const merge_stored_bank_detail = async (key: string, text: string) =>
  storeRecord(key, JSON.stringify({ ...(await storedRecord(key)), ...JSON.parse(text) }));
