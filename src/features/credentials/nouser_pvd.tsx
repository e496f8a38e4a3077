/*
 * Sends the codes a member types to the verification service and turns the answer into one of
 * three outcomes. The verify function goes to MemberCodesPage as a prop. It returns 'wrong' for an
 * ERR answer, and undefined once it has moved the member on, told of a refusal or found the page
 * left. After a success, leadOn picks the next page from the first record in the answer.
 */
import { useEffect } from 'react';
import { back, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { recordScreen } from '@/services/activity';
import { tellRefusal } from '@/services/credentials/passwordChange';
import { asBearer, put } from '@/services/http';
import { authPaths } from '@/services/paths/authPaths';
import type { MemberVerification } from '@/shared/codePurposes';
import { useText } from '@/store/hooks';
import { MemberCodesPage, memberCodePage } from '@/ui/account/MemberCodesPage';
import { changeAddress, type Member } from './member';

const note = {
  english:
    'Noted:\nMember can find Company Code,\nEmployee Code and Reference Number\nin Reference Number document for\nProvident Fund online\nor Provident Fund statement.',
  thai: 'หมายเหตุ:\nสมาชิกสามารถนำข้อมูลรหัสบริษัท\nรหัสพนักงานและเลขที่อ้างอิงจากเอกสาร\nแจ้งเลขที่อ้างอิงเพื่อลงทะเบียนออนไลน์\nหรือใบรับรอง/แจ้งยอดสมาชิกกองทุน\nสำรองเลี้ยงชีพ',
};

interface Answer {
  data: { Verify_Member_PVD_V2Result?: { ResultSatus?: string; UnitholderDetails?: Member[] } };
}

/** Where a member goes on, by what the fund knows of them. */
function leadOn(member: Member) {
  // The first check that applies decides, so the order matters. A member with OKTA_Exist 'Y', a
  // FernlinkUser and no Email goes to changeAddress, and Email_Dummy_Flag is not looked at.
  if (member.OKTA_Exist !== 'Y') return go('unable_user_in_okta');
  if (!member.FernlinkUser) return go('nomigrate');
  if (!member.Email) return changeAddress(member);
  if (member.Email_Dummy_Flag === 'Y') return go('unable_to_send_email_dummy');
  const { Email, UserRefNo: Refno } = member;
  go('confirm_email_forgot_pvd', { Email, Refno, UnitholderDetails: member, dataUnitholderDetail: member });
}

/** A member of a provident fund who has forgotten the user name proves the membership by three codes. */
export default function NoUserPvd() {
  const t = useText();
  useEffect(() => recordScreen(memberCodePage.section, memberCodePage.screen), []);

  const verify = async (params: MemberVerification) => {
    const isHere = noteHere();
    const answer = await put<Answer>(authPaths.verifyMember, { headers: asBearer(), params });
    // When the page was left during the request, the late answer neither navigates nor shows a
    // refusal.
    if (!isHere()) return undefined;
    // A missing level in the answer gives undefined for both values instead of throwing, and so
    // ends in tellRefusal.
    const { ResultSatus, UnitholderDetails } = answer.data?.Verify_Member_PVD_V2Result ?? {};
    const member = UnitholderDetails?.[0];
    if (ResultSatus === 'ERR') return 'wrong';
    // SUC with an empty list also counts as a refusal, as leadOn needs a record to read.
    if (ResultSatus === 'SUC' && member) leadOn(member);
    else tellRefusal(answer);
    return undefined;
  };
  return <MemberCodesPage note={t(note)} verify={verify} onBack={back} />;
}
