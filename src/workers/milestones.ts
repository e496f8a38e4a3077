import type { UnknownAction } from '@reduxjs/toolkit';
import { goToTab } from '@/navigation/go';
import { isHandedIn, mayStillSend } from '@/services/account-opening/handedIn';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { showAlert } from '@/store/slices/global';
import {
  type saveProgress,
  sendBankDetails,
  sendCreditCard,
  sendFamilyDetails,
  sendObBoardingSurvey,
  sendOccupationDetails,
  sendPersonalDetails,
} from '@/store/slices/onboarding';
import { sendPhotos, sendPhotosAlong } from './documents';
import { aside, call, put, select, whileOnline } from './effects';
import { behindLoader, saveMilestone } from './progress';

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

const texts = textTable({
  saved: ['Your progress has been saved', 'บันทึกความคืบหน้าของท่านแล้ว'],
  unsaved: ['We couldn’t save your progress. Please try again.', 'ไม่สามารถบันทึกความคืบหน้าได้ กรุณาลองใหม่อีกครั้ง'],
});

/** Whoever asks for it themselves waits until everything is kept, and hears so. */
const keepPhotos = ({ milestone, nationality }: Save) =>
  behindLoader(function* () {
    if (!(yield* call(mayStillSend))) return;
    const isSaved = yield* whileOnline(function* () {
      const { saved } = yield* sendPhotos(nationality !== 'Other');
      return saved && (yield* saveMilestone(milestone, nationality));
    });
    const [type, words] = isSaved ? (['success', texts.saved] as const) : (['error', texts.unsaved] as const);
    yield* put(showAlert({ type, title: '', message: text(words) }));
  });

/** Puts the application aside at a milestone. What belongs to it is sent along, while the customer already goes on. */
export function* saveProgressSaga({ payload }: ReturnType<typeof saveProgress>) {
  const { milestone, nationality, data } = payload;
  if (milestone < 1 || milestone > 11) return;
  if (payload.tells) return yield* keepPhotos(payload);
  // The next step tells.
  if (yield* call(isHandedIn)) return;
  if (withPhotos.includes(milestone)) yield* aside(sendPhotosAlong, nationality);
  const form = forms[milestone];
  const values = yield* select((state) => form && state.form[form]?.values);
  if (form && !values) return;
  if (milestone === 6 && !data) goToTab('Feed');
  else if (sections[milestone]) yield* put(sections[milestone](payload, values || undefined));
  if (!notedLater.includes(milestone)) yield* saveMilestone(milestone, nationality);
}
