import { store } from '@/store';
import { get } from '../http';
import { profilePaths } from '../paths/profilePaths';
import type { Answer, PersonalDetails } from '../types';

/** Who the customer is, as the service has it on record. */
export async function ownDetails(): Promise<PersonalDetails> {
  const known = store.getState().profileReducer.personalDetails;
  return known ?? (await get<Answer<PersonalDetails>>(profilePaths.getPersonalDetails)).data ?? {};
}
