import { customerPaths } from './customerPaths';
import { del, get, statusOf } from './http';
import { outcomeOf } from './outcome';
import { profilePaths } from './profilePaths';
import type { Answer, FamilyMember } from './types';
import { whileConnected } from './whileConnected';

const isAnswered = (answer: object) => (statusOf(answer) ?? 500) < 500;

/**
 * Takes the spouse off the record of an applicant who has none. A service may refuse to remove what isn't there: then the
 * record tells. Undefined when nobody is on it any more, else what the service said.
 */
export async function removeSpouse() {
  const answer = (await whileConnected(del<Answer>(customerPaths.putSpouse))) ?? {};
  if (outcomeOf(answer) === 'saved') return undefined;
  if (!isAnswered(answer)) return answer;
  const record = (await whileConnected(get<Answer<FamilyMember>>(profilePaths.getSpouseDetails))) ?? {};
  return isAnswered(record) && !record.data?.firstName ? undefined : answer;
}
