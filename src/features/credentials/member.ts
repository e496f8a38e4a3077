import { go, push } from '@/navigation/go';
import { isRealNumber } from '@/shared/mobileNumber';

/** What a provident fund has of a member who has proved by its papers who they are. */
export interface Member {
  OKTA_Exist?: string;
  FernlinkUser?: string | null;
  Email?: string | null;
  Email_Dummy_Flag?: string;
  UserRefNo?: string;
  /** Its end is hidden. Empty where there is none that takes a code. */
  Mobile?: string | null;
  /** Allows a new address, together with a code where there is a number. */
  userToken?: string;
}

/**
 * Leads to a new address. The three codes stand together on one sheet of paper: where the member has a number, a code of an
 * SMS comes first.
 */
export function changeAddress(member: Member) {
  const page = {
    dataUnitholderDetail: member,
    UnitholderDetails: member,
    email: member.Email ?? '',
  };
  const { Mobile: mobile } = member;
  if (!mobile || !isRealNumber(mobile)) return go('email_pvd', { ...page, message: page.email });
  push('Otp', {
    ...page,
    message: 'forgotemailPvd',
    accessToken: member.userToken,
    mobile,
    userId: '00000000-0000-0000-0000-000000000000',
  });
}
