import { store } from '@/store';
import { del, get, put, statusOf } from '../http';
import { outcomeOf } from '../outcome';
import { customerPaths } from '../paths/customerPaths';
import { profilePaths } from '../paths/profilePaths';
import type { Answer, FamilyMember } from '../types';
import { whileConnected } from '../whileConnected';

/** Nobody is asked for their number. One that is on record stays. */
export function spouseRecord(firstName: string, lastName: string, known = store.getState().profileReducer.spouse) {
  const isKnown = known?.firstName === firstName && known.lastName === lastName;
  return { firstName, lastName, identificationNo: (isKnown && known.identificationNo) || '0' };
}

/** Puts the spouse of an applicant on record. Undefined once that is done, else what the service said. */
export async function saveSpouse(firstName: string, lastName: string) {
  const params = spouseRecord(firstName, lastName);
  const answer = (await whileConnected(put<Answer>(customerPaths.putSpouse, { params }))) ?? {};
  return outcomeOf(answer) === 'saved' ? undefined : answer;
}

const isAnswered = (answer: object) => (statusOf(answer) ?? 500) < 500;

/**
 * Takes the spouse off the record of an applicant who has none. A service may refuse to remove what isn't there: then the
 * record tells. Undefined once nobody is on it, else what the service said.
 */
export async function removeSpouse() {
  const answer = (await whileConnected(del<Answer>(customerPaths.putSpouse))) ?? {};
  if (outcomeOf(answer) === 'saved') return undefined;
  if (!isAnswered(answer)) return answer;
  const record = (await whileConnected(get<Answer<FamilyMember>>(profilePaths.getSpouseDetails))) ?? {};
  return isAnswered(record) && !record.data?.firstName ? undefined : answer;
}
