import { storage } from '@/platform/storage';
import { storedRecord } from '../account-opening/onboardingStorage';

/** How the provident fund has a member who is about to join the app. */
export interface FundMember {
  UnitholderId: string;
  UnitholderNo: string;
  UnitholderName: string;
  UnitholderType: string;
  UnitholderMain_Flag: string;
  Email?: string;
  /** "Y": the web platform has reported to them until now. */
  FernlinkExist?: string;
}

/** Who joins, by their paper: an ID card is "1", a passport "2". */
export interface JoiningIdentity {
  birthDate: string;
  firstName: string;
  lastName: string;
  identification: { no: string; typeCode: '1' | '2' };
}

/** A registration that went out: whom it makes a member, by which codes, and when. */
export interface JoiningTry {
  memberId: string;
  /** What is left of the codes: enough to tell others from them, too little to find them out. */
  codes: number;
  at: number;
}

const memberKey = 'PVD_ONBOARDING_UNITHOLDER';
const identityEnd = '_PVD_ONBOARDING_IDENTIFICATION';
const tryEnd = '_PVD_ONBOARDING_TRY';
const numberKey = 'GET_MOBILE';

/** What the phone keeps for the pages that follow, at most until the end of the session. */
export const joiningRecords = {
  keepMember: (member: FundMember) => storage.write(memberKey, JSON.stringify(member)),
  member: () => storedRecord<FundMember>(memberKey),
  keepIdentity: (id: string, identity: JoiningIdentity) => storage.write(id + identityEnd, JSON.stringify(identity)),
  identity: (id: string) => storedRecord<JoiningIdentity>(id + identityEnd),
  forgetIdentity: (id: string) => storage.remove(id + identityEnd),
  keepTry: (id: string, sent: JoiningTry) => storage.write(id + tryEnd, JSON.stringify(sent)),
  lastTry: (id: string) => storedRecord<JoiningTry>(id + tryEnd),
  forgetTry: (id: string) => storage.remove(id + tryEnd),
  /** An application for mutual funds begins with it. */
  keepNumber: (mobile: string) => storage.write(numberKey, mobile),
  /** Also after the app was ended in the middle of the road, when nobody knows any more whose it was. */
  forget: () => storage.removeOfAll(memberKey, identityEnd, tryEnd, numberKey),
};
