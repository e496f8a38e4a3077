/*
 * Checks which Personal Details fields modifyFields locks and how it sets up the number field.
 * Every row works on fresh copies from fields(), so none sees what another changed.
 */
import { expect, test, vi } from 'vitest';
import { modifyFields, reviewSections } from './reviewSections';

vi.mock('@/navigation/go', () => ({}));

// Each row holds the arguments from isThai onwards. The last two differ only in the status code: 4
// opens the foreigner's card fields, and leaving it out keeps them locked.
test.each([
  ['a Thai applicant', [true, false, 'THAI'], true],
  ['one whose card the registration office doesn’t know', [true, true, 'THAI'], false],
  ['an applicant from elsewhere', [true, false, 'Other'], false],
  ['a Thai one, from the profile', [true, false, 'THAI', true, '0', 4], true],
  ['a foreigner from the profile', [false, false, 'THAI', true, '48', 4], false],
  ['a foreigner whose application nobody has seen', [false, false, 'THAI', true, '48'], true],
] as const)('what is on the card of %s is locked, or not', (_, [isThai, ...rest], isLocked) => {
  const fields = reviewSections['Personal Details'].fields();
  // The rows differ in length, so the cast names just the two required arguments; the optional
  // ones are still passed on when the test runs.
  modifyFields('Personal Details', fields, 'english', isThai, ...(rest as [boolean, string]));
  const locked = Object.keys(fields).filter((name) => fields[name]?.noEdit);
  expect(locked).toEqual(isLocked ? ['firstNameTh', 'lastNameTh', 'numberId', 'lazerCode', 'birthday'] : []);
  expect(fields.numberId).toMatchObject(
    isThai
      ? { placeholder: 'Thai ID', maxLength: 13, keyboardType: 'numeric' }
      : { placeholder: 'Passport No.', maxLength: 15, keyboardType: 'default' },
  );
});
