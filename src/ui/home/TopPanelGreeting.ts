import type { PersonalDetails } from '@/services/types';
import type { Language } from '@/shared/language';
import { lastLoginTexts } from '@/shared/texts/topPanel';

interface Customer {
  name?: string;
  nameTh?: string;
  /** The first one's name stands for whoever hasn't shown a Thai identity card. */
  unitholders: readonly { UnitholderName?: string }[];
  identification?: PersonalDetails['identification'];
}

const hello = { english: 'Hi', thai: 'สวัสดี' };
const nobody = { english: hello.english, thai: 'คุณ -' };

/** How the app addresses the customer. A single letter is no name. */
export function greeting({ name, nameTh, unitholders: [holder], identification }: Customer, language: Language) {
  const names = language === 'thai' ? [nameTh, name] : [name, nameTh];
  const own = names.find((each) => each && each.length > 1);
  const withCard = identification?.typeCode === '1' && identification.no;
  const shown = holder && !(withCard && own) ? (holder.UnitholderName?.trim() ?? '') : own;
  if (shown === undefined) return hello[language];
  return shown ? lastLoginTexts[0][language] + shown : nobody[language];
}
