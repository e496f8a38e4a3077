import type { MemberVerification } from '@/shared/codePurposes';

/** What the pages on the way into the fund hand on: the codes, and how the fund has their member. */
export interface Joining {
  pvdMemberVerifydata: MemberVerification;
  /** "Y": the web platform has reported to them until now. */
  FernlinkExist?: string;
  email?: string;
  UnitholderNo: string;
  UnitholderId: string;
}
