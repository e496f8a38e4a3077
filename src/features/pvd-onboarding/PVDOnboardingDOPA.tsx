import { useEffect, useMemo } from 'react';
import { back, go } from '@/navigation/go';
import type { Next, PageProps } from '@/navigation/pages';
import { analytics } from '@/platform/analytics';
import { checkCard } from '@/services/account-opening/ndid';
import { whileConnected } from '@/services/whileConnected';
import type { TextEntry } from '@/shared/language';
import { within } from '@/shared/within';
import { useAppSelector, useText } from '@/store/hooks';
import type { Card, PaperField } from '@/ui/account/DopaCardForm';
import { memberCard, missingOf } from '@/ui/account/memberCard';
import { IdentityForm } from './IdentityForm';
import type { Joining } from './joining';

const title = { english: 'Please fill up your ID card information', thai: 'กรุณากรอกข้อมูลตาม\nบัตรประชาชน' };
const page = { section: 'new to pvd flow', screen: 'new to pvd dopa field' };
const elsewhere = { info: { section: 'kyc flow', screen: 'ndid dopa field' } };

const inThai = ([label, check]: PaperField): PaperField => [
  label,
  (name) => {
    const complaint: TextEntry | undefined = check(name);
    return complaint && { ...complaint, english: 'Please fill in Thai language only.' };
  },
];
const paper = {
  ...memberCard,
  firstNameTh: inThai(memberCard.firstNameTh),
  lastNameTh: inThai(memberCard.lastNameTh),
};

interface Params extends Joining {
  message: string;
  params: string;
}

/** A Thai member copies the ID card, which the registration office compares with its own records. */
export default function PVDOnboardingDOPA({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  const number = useAppSelector(
    ({ profileReducer: { unitholderId, personalDetails } }) => unitholderId && personalDetails?.identification?.no,
  );
  const known = useMemo(() => ({ numberId: number }), [number]);
  const hasFailed = params.message === 'DOPA_FAIL';
  useEffect(() => {
    if (hasFailed) analytics.sale('error_ndid_dopa', {});
  }, [hasFailed]);

  const check = async (card: Card): Promise<'good' | Next> => {
    const found = await within(15_000, whileConnected(checkCard({ ...card, birth_date: card.birthday })));
    if (!found) return ['Modal', { error: 'DOPA_API_ERROR', ndidOpenAccountFlow: true }];
    return found === 'differs' || found === 'unsaid' ? ['Modal', { dopa_pvd_error: 'DOPA_PVD_ERROR' }] : 'good';
  };
  const leave = () => {
    if (params.message === 'pvd_onboarding') go('PVDOnboadingVerifyMember', { message: 'pvd_onboarding' });
    else back();
  };
  return (
    <IdentityForm
      page={page}
      elsewhere={elsewhere}
      title={t(title)}
      paper={paper}
      typeCode="1"
      given={params}
      known={known}
      fixesNumber
      missing={missingOf(paper)}
      check={check}
      onLeave={leave}
    />
  );
}
