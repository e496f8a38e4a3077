import { back } from '@/navigation/go';
import { cardChecks } from '@/shared/cardChecks';
import type { TextEntry } from '@/shared/language';
import { isLatinName, pattern_thai } from '@/shared/patterns';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { DopaCardForm, type Paper } from '@/ui/account/DopaCardForm';

const texts = textTable({
  title: ['Please fill up your passport \ninformation', 'กรุณากรอกข้อมูลตาม\nหนังสือเดินทาง'],
  number: ['Passport No.', 'เลขหนังสือเดินทาง'],
  noNumber: ['Please fill in the corrective passport no.', 'กรุณากรอกเลขพาสปอร์ต'],
  name: ['Name', 'ชื่อ'],
  noName: ['Please fill in your name', 'กรุณากรอกชื่อของท่าน'],
  surname: ['Surname', 'นามสกุล'],
  noSurname: ['Please fill in your surname', 'กรุณากรอกนามสกุลของท่าน'],
  birthday: ['Date of Birth', 'วันเกิด'],
});

/** In Thai or in Latin letters, never in both. */
const nameOr = (complaint: TextEntry) => (name: string) =>
  isLatinName(name) || pattern_thai.test(name) ? undefined : complaint;
const passport: Paper = {
  numberId: [texts.number, (number) => (number ? undefined : texts.noNumber)],
  firstNameTh: [texts.name, nameOr(texts.noName)],
  lastNameTh: [texts.surname, nameOr(texts.noSurname)],
  birthday: [texts.birthday, cardChecks.birthday],
};

/** Copies a passport. Nothing is asked of it yet. */
export default function InfoPassport() {
  const t = useText();
  return (
    <DopaCardForm
      title={t(texts.title)}
      paper={passport}
      minimumAge={20}
      busy={false}
      record={() => {}}
      onNext={() => {}}
      onLeave={back}
    />
  );
}
