import offline from '@/assets/pictures/notice-offline';
import warning from '@/assets/pictures/notice-warning';
import type { TextEntry } from '@/shared/language';
import { mapDopa as dopa } from '@/shared/texts/dopa';
import { textTable } from '@/shared/textTable';

const texts = textTable({
  error: ['An error occurred', 'เกิดข้อผิดพลาด'],
  tryOrCall: ['Please try again or contact call center.', 'กรุณาลองใหม่อีกครั้ง หรือ\nติดต่อฝ่ายบริการลูกค้า'],
  again: ['Try Again', 'ลองอีกครั้ง'],
  call: ['Contact Call Center', 'ติดต่อฝ่ายบริการลูกค้า'],
  sorry: ['Sorry', 'ขออภัย'],
  connection: ['Connection error\nPlease try again', 'เกิดข้อผิดพลาดในการเชื่อมต่อ\nกรุณาลองอีกครั้ง'],
  register: [
    'Something went wrong with\nDepartment Of Provincial\nAdministration (DOPA) database,\nplease press button below to\ntry again',
    'เกิดข้อผิดพลาดในการเชื่อมต่อ\nกับระบบฐานข้อมูลของ\nกรมการปกครอง (DOPA)\nกรุณากดปุ่มด้านล่าง\nเพื่อตรวจสอบข้อมูลอีกครั้ง',
  ],
  retry: ['Retry', 'ตรวจสอบข้อมูลอีกครั้ง'],
  ok: ['Ok', 'รับทราบ'],
  accept: ['Ok', 'ตกลง'],
  name: ['First Name in Thai', 'ชื่อ'],
  lastName: ['Last Name in Thai', 'นามสกุล'],
  number: ['ID card number', 'เลขบัตรประชาชน'],
  birthday: ['Date of Birth', 'วันเดือนปีเกิด'],
  laserCode: ['Laser Code', 'เลขหลังบัตรประชาชน'],
});

/** What went wrong, as whoever opens the dialog tells it. */
export interface ErrorParams {
  errorCode: string;
  errorMessage: string | string[];
  errorDetails: { errorCode: string; errorDesc: string }[];
  error: string;
  dopa_pvd_error: string;
}

export type Answer = 'leave' | 'call' | 'edit' | 'decline';
export interface Kind {
  picture?: string;
  /** Without one, the dialog says what the service has said. */
  title?: TextEntry;
  text?: TextEntry;
  /** What is to be looked at again. */
  points?: readonly TextEntry[];
  buttons: readonly (readonly [TextEntry, Answer])[];
}

const connection: Kind = {
  picture: offline,
  title: texts.sorry,
  text: texts.connection,
  buttons: [[texts.ok, 'leave']],
};
const mismatch = { picture: warning, title: dopa.dopa_oopsSomething, text: dopa.dopa_notCorrect };
const changeIt = [dopa.dopa_editMyProfile, 'edit'] as const;

export const kinds = {
  general: {
    picture: warning,
    title: texts.error,
    text: texts.tryOrCall,
    buttons: [
      [texts.again, 'leave'],
      [texts.call, 'call'],
    ],
  },
  message: { buttons: [[texts.ok, 'leave']] },
  connection,
  list: { buttons: [[texts.ok, 'leave']] },
  register: { picture: offline, title: texts.sorry, text: texts.register, buttons: [[texts.retry, 'leave']] },
  refusal: connection,
  fundMismatch: {
    ...mismatch,
    points: [texts.name, texts.lastName, texts.number, texts.birthday, texts.laserCode],
    buttons: [changeIt],
  },
  taxForm: { ...connection, buttons: [[texts.accept, 'leave']] },
  mismatch: {
    ...mismatch,
    points: [dopa.dopa_idNo, dopa.dopa_nameSurname, dopa.dopa_laserCode, dopa.dopa_dob],
    buttons: [changeIt, [dopa.dopa_no, 'decline']],
  },
} as const satisfies Record<string, Kind>;
export type ErrorKind = keyof typeof kinds;
export const errorKinds = Object.keys(kinds) as ErrorKind[];

/** What differs where the customer has no ID card. */
export const ofPassport = [
  dopa.dopa_passportNo,
  dopa.dopa_passport_name,
  dopa.dopa_passport_surname,
  dopa.dopa_passport_dob,
];

const ofCode: Readonly<Record<string, ErrorKind>> = {
  APIERROR: 'general',
  EDOPAR: 'general',
  EPV: 'general',
  EV: 'message',
  EDR: 'message',
  EPC: 'connection',
};
const ofError: Readonly<Record<string, ErrorKind>> = { DOPA_API_ERROR: 'register', error: 'refusal' };

/** A code tells most, then the reasons of the service. Whatever says nothing else differs from the official records. */
function kindOf(params: Partial<ErrorParams>): ErrorKind {
  const { errorCode = '', errorMessage, errorDetails, error = '', dopa_pvd_error } = params;
  if (ofCode[errorCode]) return ofCode[errorCode];
  if (errorDetails) return 'list';
  if (error === 'error' && errorMessage?.length) return 'message';
  if (ofError[error]) return ofError[error];
  if (dopa_pvd_error === 'DOPA_PVD_ERROR') return 'fundMismatch';
  return error === 'errorCrs' ? 'taxForm' : 'mismatch';
}

/** The same, but never a dialog without a word: some refusals come with a code alone. */
export function errorKindOf(params: Partial<ErrorParams> = {}): ErrorKind {
  const kind = kindOf(params);
  const tellsReasons = kind === 'message' || kind === 'list';
  if (!tellsReasons || params.errorMessage?.length) return kind;
  return params.errorDetails?.length ? 'list' : 'general';
}
