import { useEffect } from 'react';
import { back } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { recordScreen, recordTap, tapEvent } from '@/services/activity';
import { cardChecks } from '@/shared/cardChecks';
import { language } from '@/shared/language';
import { isLatinName, pattern_passport, pattern_thai } from '@/shared/patterns';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { sendIdentityDetails } from '@/store/slices/onboarding';
import { type Card, DopaCardForm, idCard, type Paper } from '@/ui/account/DopaCardForm';

const texts = textTable({
  title: ['Please fill up your passport \ninformation', 'กรุณากรอกข้อมูลตาม\nหนังสือเดินทาง'],
  number: ['Passport No.', 'เลขหนังสือเดินทาง'],
  noNumber: ['Please fill in passport No. ', 'กรุณาระบุเลขหนังสือเดินทาง'],
  firstName: ['Please fill in English language only.', 'กรุณากรอกชื่อจริง (ภาษาไทย)'],
  lastName: ['Please fill in English language only.', 'กรุณากรอกนามสกุล (ภาษาไทย)'],
});
const place = { section: 'pvd convert flow', screen: 'convert foreigner field' };

/** Names are written as the app speaks. */
const isName = (name: string) => (language() === 'thai' ? pattern_thai.test(name.trim()) : isLatinName(name));
const passport: Paper = {
  numberId: [texts.number, (no) => (no && !pattern_passport.test(no) ? undefined : texts.noNumber)],
  firstNameTh: [idCard.firstNameTh[0], (name) => (isName(name) ? undefined : texts.firstName)],
  lastNameTh: [idCard.lastNameTh[0], (name) => (isName(name) ? undefined : texts.lastName)],
  birthday: [idCard.birthday[0], cardChecks.birthday],
};

/** A foreign member of the earlier systems proves who they are by the passport on record there. */
export default function PVDConvertPassportInfo() {
  const t = useText();
  const dispatch = useAppDispatch();
  const busy = useAppSelector(({ onboardingReducer }) => onboardingReducer.loading);
  useEffect(() => recordScreen(place.section, place.screen), []);

  const submit = ({ numberId: no, firstNameTh: firstName, lastNameTh: lastName, birthday: birthDate }: Card) => {
    recordTap({ ...place, element: 'next', type: 'prinary btn' });
    // Later forms begin with it.
    storage.write('inputNameLogin', firstName).catch(() => {});
    dispatch(sendIdentityDetails({ firstName, lastName, birthDate, identification: { typeCode: '2', no } }));
  };
  const leave = () => {
    recordTap({ ...place, element: 'icon chevron left', type: 'icon' });
    back();
  };
  return (
    <DopaCardForm
      title={t(texts.title)}
      paper={passport}
      minimumAge={20}
      busy={busy}
      record={(event, tap) => tapEvent(event, { ...place, ...tap })}
      onNext={submit}
      onLeave={leave}
    />
  );
}
