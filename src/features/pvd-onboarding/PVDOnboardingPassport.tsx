import { useMemo } from 'react';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { sendPaper } from '@/services/account-opening/ndid';
import { statusOf } from '@/services/http';
import { tellWhyNot } from '@/services/pvd/joining';
import { whileConnected } from '@/services/whileConnected';
import { cardChecks } from '@/shared/cardChecks';
import { language } from '@/shared/language';
import { isLatinName, pattern_thai } from '@/shared/patterns';
import { textTable } from '@/shared/textTable';
import { within } from '@/shared/within';
import { useAppSelector, useText } from '@/store/hooks';
import { type Card, idCard, type Paper } from '@/ui/account/DopaCardForm';
import { IdentityForm } from './IdentityForm';
import type { Joining } from './joining';

const texts = textTable({
  title: ['Please fill up your passport\ninformation', 'กรุณากรอกข้อมูลตาม\nหนังสือเดินทาง'],
  number: ['Passport No.', 'เลขหนังสือเดินทาง'],
  noNumber: ['Please fill in passport no.', 'กรุณาระบุเลขหนังสือเดินทาง'],
  firstName: ['Please fill in English language only', 'กรุณากรอกชื่อจริง (ภาษาไทย)'],
  lastName: ['Please fill in English language only', 'กรุณากรอกนามสกุล (ภาษาไทย)'],
});

const page = { section: 'new to pvd flow', screen: 'new to pvd foreigner field' };
const elsewhere = { 'passport no': { section: 'pvd onboarding flow', screen: 'onboarding foreigner field' } };

/** Names are written as the app speaks. */
const isName = (name: string) => (language() === 'thai' ? pattern_thai.test(name.trim()) : isLatinName(name));
const passport: Paper = {
  numberId: [texts.number, (no) => (no ? undefined : texts.noNumber)],
  firstNameTh: [idCard.firstNameTh[0], (name) => (isName(name) ? undefined : texts.firstName)],
  lastNameTh: [idCard.lastNameTh[0], (name) => (isName(name) ? undefined : texts.lastName)],
  birthday: [idCard.birthday[0], cardChecks.birthday],
};

/** A foreign member copies the passport. What the registration office says of it decides nothing. */
export default function PVDOnboardingPassport({ route: { params = {} } }: PageProps<Joining>) {
  const t = useText();
  const number = useAppSelector(({ profileReducer: { unitholderId, personalDetails } }) => {
    const { typeCode, no } = personalDetails?.identification ?? {};
    return unitholderId && typeCode === '2' ? no : undefined;
  });
  const known = useMemo(() => ({ numberId: number }), [number]);

  const check = async (card: Card) => {
    const answer = await within(15_000, whileConnected(sendPaper({ ...card, birth_date: card.birthday })));
    return answer && statusOf(answer) ? 'good' : void tellWhyNot();
  };
  return (
    <IdentityForm
      page={page}
      elsewhere={elsewhere}
      title={t(texts.title)}
      paper={passport}
      typeCode="2"
      given={params}
      known={known}
      fixesNumber
      check={check}
      onLeave={back}
    />
  );
}
