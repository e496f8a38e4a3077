import type { UnknownAction } from '@reduxjs/toolkit';
import { goToTab } from '@/navigation/go';
import {
  type saveProgress,
  sendBankDetails,
  sendCreditCard,
  sendFamilyDetails,
  sendObBoardingSurvey,
  sendOccupationDetails,
  sendPersonalDetails,
} from '@/store/slices/onboarding';
import { sendPhotosAlong } from './documents';
import { aside, put, select } from './effects';
import { saveMilestone } from './progress';

type Save = ReturnType<typeof saveProgress>['payload'];

/** The form whose values belong to a milestone. */
const forms: Readonly<Record<number, string>> = { 2: 'Personal Details', 4: 'Occupation Details', 7: 'bank_details' };
/** What sends the section of a milestone. */
const sections: Readonly<Record<number, (save: Save, values?: object) => UnknownAction>> = {
  2: (_, values) => sendPersonalDetails({ ...values, isSave: true }),
  3: ({ data }) => sendFamilyDetails({ ...(data as object), isSave: true }),
  4: (_, values) => sendOccupationDetails({ ...values, isSave: true }),
  5: ({ data }) => sendObBoardingSurvey({ ...(data as object), isSave: true }),
  6: (save) => sendCreditCard({ ...save, isSave: true }),
  7: ({ data, nationality }, form) => sendBankDetails({ form, document: data, nationality, isSave: true }),
};
const withPhotos = [1, 8, 11];
/** Their records are written once what they stand for is done. */
const notedLater = [7, 11];

/** Puts the application aside at a milestone. What belongs to it is sent along, while the customer already goes on. */
export function* saveProgressSaga({ payload }: ReturnType<typeof saveProgress>) {
  const { milestone, nationality, data } = payload;
  if (milestone < 1 || milestone > 11) return;
  if (withPhotos.includes(milestone)) yield* aside(sendPhotosAlong, nationality);
  const form = forms[milestone];
  const values = yield* select((state) => form && state.form[form]?.values);
  if (form && !values) return;
  if (milestone === 6 && !data) goToTab('Feed');
  else if (sections[milestone]) yield* put(sections[milestone](payload, values || undefined));
  if (!notedLater.includes(milestone)) yield* saveMilestone(milestone, nationality);
}
