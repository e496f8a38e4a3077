/*
 * Checks two rules on one nearly empty applicant: which days of expiry a correction may carry, and
 * which Thai surnames pass. Blank fields don't disturb either, as each test reads only the
 * complaints it is about.
 */
import { expect, test } from 'vitest';
import { correctionComplaint, detailComplaints, noDetails, thaiNationality } from './applicantDetails';

const inDays = (days: number) => new Date(Date.now() + days * 24 * 3_600_000).toISOString();
/**
 * Its card has long expired, so a correction that leaves the day alone passes only because an
 * unchanged day isn't checked.
 */
const before = {
  ...noDetails,
  valueTitle: '01',
  firstName: 'Manop',
  lastName: 'Sukjai',
  maritalStatus: { code: 'S', value: '' },
  nationality: thaiNationality,
  expireDate: '2020-01-01',
};

// Yesterday would still pass detailComplaints; correctionComplaint refuses it by comparing a new
// day with today.
test.each([
  ['left as it was', before.expireDate, undefined],
  ['yesterday', inDays(-1), 'Incorrect Date of Expiry'],
  ['today', inDays(0), undefined],
  ['emptied', '', 'Incorrect Date of Expiry'],
])('a correction with the day of expiry %s', (_, expireDate, complaint) =>
  expect(correctionComplaint({ ...before, expireDate }, before, false)?.english).toBe(complaint),
);

test.each([
  ['สุขใจ', true],
  ['ณ อยุธยา', true],
  ['สนิทวงศ์ ณ อยุธยา ', true],
  ['สุขใจ Sukjai', false],
  ['ณ', false],
])('"%s" as a surname in Thai: %s', (lastNameTh, is) =>
  expect(detailComplaints({ ...before, lastNameTh }, false).lastNameTh === undefined).toBe(is),
);
