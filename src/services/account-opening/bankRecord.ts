import { pictureFiles } from '@/platform/pictureFiles';
import { storage } from '@/platform/storage';
import type { Entry } from '@/shared/fieldDefinition';
import { oneAtATime } from '@/shared/oneAtATime';
import { pictureOnRecord } from './applicationPictures';
import { sectionKey, storedSection } from './applicationRecords';
import { merge_stored_bank_detail, storeRecord } from './onboardingStorage';

/** The account that money is paid out to. */
export interface BankRecord {
  accountName: string;
  accountNumber: string;
  bank: Entry | null;
  /** Where the picture of its bank book is: on this phone, else with the company. */
  bank_details: string;
}

const inTurn = oneAtATime();
const stored = () => storedSection<Partial<BankRecord>>('bank_detail');
const keep = (fields: Partial<BankRecord>) =>
  merge_stored_bank_detail(sectionKey('bank_detail'), JSON.stringify(fields));

export const storedBankRecord = () =>
  inTurn(async (): Promise<Partial<BankRecord> | undefined> => {
    const record = await stored();
    const name = record?.bank_details;
    const picture = (name && pictureFiles.find(name)) || pictureOnRecord('bankBook');
    return record && { ...record, bank_details: picture || '' };
  });

export const storeAccount = (account: Omit<BankRecord, 'bank_details'>) => inTurn(() => keep(account));

/** What the review has shown last, and whose it is. */
let reviewed: { key: string; record?: Partial<BankRecord> } | undefined;

/** Removes a picture that nothing leads to any more. */
function drop(name?: string) {
  const isReviewed = reviewed?.key === sectionKey('bank_detail') && reviewed.record?.bank_details === name;
  if (name && !isReviewed) pictureFiles.remove(name);
}

/** Another account takes the place of the one that was typed here, or none does. The picture belonged to that one. */
export const replaceAccount = (account?: object) =>
  inTurn(async () => {
    const [key, former] = [sectionKey('bank_detail'), (await stored())?.bank_details];
    await (account ? storeRecord(key, JSON.stringify(account)) : storage.remove(key));
    drop(former);
  });

/** Notes the account that the review shows, and gives what puts it back. Its picture stays until the review shows another. */
export const noteBankRecord = () =>
  inTurn(async () => {
    const [key, record, before] = [sectionKey('bank_detail'), await stored(), reviewed];
    reviewed = { key, record };
    if (before?.key === key) drop(before.record?.bank_details);
    return () =>
      inTurn(async () => {
        const typed = (await stored())?.bank_details;
        await (record ? storeRecord(key, JSON.stringify(record)) : storage.remove(key));
        drop(typed);
      });
  });

/** Puts the picture in the place of the former one, and tells where it is from now on. */
export const storeBankBook = (uri: string) =>
  inTurn(async () => {
    const former = (await stored())?.bank_details;
    const name = await pictureFiles.keep(uri);
    await keep({ bank_details: name });
    drop(former);
    return pictureFiles.find(name) ?? uri;
  });
