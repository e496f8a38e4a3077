/*
 * Turns the flat values of a family form into a spouse and a list of children, and sends both to
 * the server side by side. Each half that was saved is kept on its own, then both are fetched
 * again without anyone waiting for them. The profile's editors use the sending saga directly; the
 * step worker adds the telling of trouble, the settling of the form and the choice of the next
 * page.
 */
import { del, put as send } from '@/services/http';
import { outcomeOf, tellTrouble } from '@/services/outcome';
import { customerPaths as paths } from '@/services/paths/customerPaths';
import type { Answer } from '@/services/types';
import { formatToIso } from '@/shared/dates';
import { all, aside, call } from './effects';
import { getChildrenSaga, getSpouseSaga, keepSaved } from './profile';
import { settleForm } from './settleForm';
import { stepWorker } from './steps';

/** A form of fields side by side: `spouseFirstName`, `child-0-firstName` … */
type Values = Record<string, unknown>;

/** Forms call the fields of a spouse in one of two ways. */
const spouseFields = [
  ['spouseFirstName', 'spouseLastName', 'spouseIdentificationNo'],
  ['firstName', 'lastName', 'id'],
];

/** Whoever isn't named whole doesn't count. */
function spouseIn(values: Values) {
  // The first naming whose three fields are all filled wins. One empty field is enough to make the
  // spouse count as absent.
  const named = spouseFields.find((fields) => fields.every((field) => values[field]));
  if (!named) return undefined;
  const [firstName, lastName, identificationNo] = named.map((field) => String(values[field]));
  return { firstName, lastName, identificationNo };
}

function* sendSpouse(values: Values) {
  const params = spouseIn(values);
  // No complete spouse means that the saved one is deleted, so clearing a single field of the form
  // removes the whole spouse.
  if (!params) return yield* call(del<Answer>, paths.putSpouse);
  return yield* call(send<Answer>, paths.putSpouse, { params });
}

/**
 * Fields that aren't listed here keep the name they have in the form.
 */
const childFields: Readonly<Record<string, string>> = { id: 'identificationNo', birthday: 'birthDate' };

/** Each child has a number, which may be the moment when it was added. They stand in that order. */
export function childrenIn(values: Values) {
  const children = new Map<number, Values>();
  for (const [key, value] of Object.entries(values)) {
    // The key child-0-firstName gives 0 and firstName. Other keys don't match, and the empty list
    // leaves the number undefined.
    const [, number, field = ''] = /child-(\d+)-(\w+)$/.exec(key) ?? [];
    // The number is still text here, so child 0 passes: the text 0 is truthy, the number wouldn't
    // be.
    if (!number || !value) continue;
    const told = field === 'birthday' ? formatToIso(value) : value;
    // Fields of one child come one by one, so each is added to what was gathered under its number.
    children.set(Number(number), { ...children.get(Number(number)), [childFields[field] ?? field]: told });
  }
  // Sorted as numbers, so 10 stands after 9. The number itself isn't sent.
  return [...children].sort(([one], [other]) => one - other).map(([, child]) => child);
}

export function* sendFamilyDetailsSaga(values: Values) {
  const children = childrenIn(values);
  const answers = yield* all([
    () => sendSpouse(values),
    () => call(send<Answer>, paths.putChildren, { params: { children } }),
  ]);
  // The answers stand in the order of the works, whichever ended first.
  const [ofSpouse, ofChildren] = answers.map((answer) => outcomeOf(answer) === 'saved');
  // An empty object replaces a spouse who was deleted.
  if (ofSpouse) yield* keepSaved({ spouse: spouseIn(values) ?? {} });
  if (ofChildren) yield* keepSaved({ children: { children } });
  yield* aside(getSpouseSaga);
  yield* aside(getChildrenSaga);
  return answers;
}

/** Spouse and children, as the earlier forms ask for them. */
export const familyDetailsSaga = stepWorker(function* (values: Values, { key = '' }) {
  // A refusal of either half ends the step before the form is settled, although the other half may
  // already be saved.
  const failed = (yield* sendFamilyDetailsSaga(values)).find((answer) => outcomeOf(answer) !== 'saved');
  if (failed) return void tellTrouble(failed);
  yield* settleForm('familyDetails', 'spouse_detail');
  if (key === 'editing') return ['AllDetails', { message: '', type: '' }];
  return ['PersonalAdd', { message: key === 'id card' ? key : '', type: '' }];
});
