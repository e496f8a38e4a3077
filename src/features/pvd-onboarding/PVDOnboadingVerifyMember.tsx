import { back, go, goToTab } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { recordTap } from '@/services/activity';
import { makeKnown } from '@/services/makeKnown';
import { enterFund, findMember, isKept, ownTry } from '@/services/pvd/joining';
import { joiningRecords } from '@/services/pvd/joiningRecords';
import { allUnitholders } from '@/services/pvd/providentFund';
import type { MemberVerification } from '@/shared/codePurposes';
import { within } from '@/shared/within';
import { type RootState, store } from '@/store';
import { useText } from '@/store/hooks';
import { getUnitholderId, getUnitholderPVD, type Known } from '@/store/selectors';
import { MemberCodesPage, memberCodePage } from '@/ui/account/MemberCodesPage';
import type { Joining } from './joining';

const lead = {
  english:
    'You will find these codes in the letter with your reference number for online registration, or in your provident fund statement.',
  thai: 'ท่านดูรหัสทั้งสามได้จากเอกสารแจ้งเลขที่อ้างอิง\nเพื่อลงทะเบียนออนไลน์ หรือใบรับรอง/แจ้งยอด\nสมาชิกกองทุนสำรองเลี้ยงชีพ',
};

/** By which paper a customer with mutual funds has said who they are: "1" is an ID card, "2" a passport. */
function getPaper(state: RootState): Known<string> {
  const account = getUnitholderId(state);
  const { personalDetails } = state.profileReducer;
  return account ? personalDetails && (personalDetails.identification?.typeCode ?? null) : account;
}

/** All others are asked for one. */
function toIdentity(given: Joining) {
  const paper = getPaper(store.getState());
  if (paper === '1') go('PVDOnboardingDOPA', { ...given, params: 'pvd_onboarding_with_mf_acc' });
  else if (paper === '2') go('PVDOnboardingPassport', given);
  else go('PVDOnboardingChooseNationality', given);
}

/** The way into the provident fund begins with the codes that its members have on paper, wherever they come from. */
export default function PVDOnboadingVerifyMember(_: PageProps<{ message: string; params: string }>) {
  const t = useText();
  const verify = async (pvdMemberVerifydata: MemberVerification) => {
    const isHere = noteHere();
    storage.write('Account_Opening_Channel', 'PVD').catch(() => {});
    recordTap({ ...memberCodePage, element: 'next', type: 'icon' });
    if (!(await makeKnown(getPaper))) return undefined;
    const member = await findMember(pvdMemberVerifydata);
    if (!isHere() || !member) return undefined;
    if (member === 'used') {
      // It may be their own: an earlier try has joined, and its answer got lost.
      const own = await ownTry(pvdMemberVerifydata);
      await (own ? enterFund(own) : within(15_000, allUnitholders()));
      if (!isHere()) return undefined;
      if (getUnitholderPVD(store.getState())) goToTab('Portfolio');
      else go('errorRefScreen');
    }
    if (typeof member === 'string') return member;
    if (!(await isKept(joiningRecords.keepMember(member)))) return undefined;
    const { FernlinkExist, Email: email, UnitholderNo, UnitholderId } = member;
    toIdentity({ pvdMemberVerifydata, FernlinkExist, email, UnitholderNo, UnitholderId });
    return undefined;
  };
  const leave = () => {
    recordTap({ ...memberCodePage, element: 'icon chevron left', type: 'icon' });
    back();
  };
  return <MemberCodesPage lead={t(lead)} verify={verify} onBack={leave} />;
}
