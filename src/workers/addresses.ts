import { put as send } from '@/services/http';
import { customerPaths as paths } from '@/services/paths/customerPaths';
import type { Answer } from '@/services/types';
import { type Address, addressIn, addressRecord } from '@/shared/addresses';
import { text } from '@/shared/language';
import { errorDetailsAlert } from './alerts';
import { call, select } from './effects';
import { getContactAddressSaga, getResidentialAddressSaga, keepSaved } from './profile';

type Values = Record<string, unknown>;

/** Where one address of the profile stands, and what reads it anew. */
interface Kind {
  /** Where the former one stands, and what the fields of the new one are called. */
  section: 'residentialAddress' | 'contactAddress';
  path: string;
  reload: () => Generator;
}
const residence: Kind = {
  section: 'residentialAddress',
  path: paths.putResidentialAddress,
  reload: getResidentialAddressSaga,
};
const contact: Kind = { section: 'contactAddress', path: paths.putContactAddress, reload: getContactAddressSaga };

function* saveAddress({ section, path, reload }: Kind, address: Address, address2: unknown) {
  const before = yield* select(({ profileReducer }) => profileReducer[section]);
  const { foreignAddress: _, ...record } = addressRecord(address);
  // Without a district only the line above it is new.
  const { address1, countryCode } = record;
  const change = address.district ? record : { address1, countryCode };
  const params = { ...before, ...change, address2: address2 || '' };
  const answer = yield* call(send<Answer>, path, { params });
  if (answer.data) {
    yield* keepSaved({ [section]: params });
    yield* call(reload);
  }
  return answer;
}

const notSaved = { english: 'Failed to save residential data', thai: 'บันทึกที่อยู่ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง' };

/** Tells why an address was refused. That the registration office hasn't answered yet is no reason. */
function* tellAddress({ error, errorCode = '', message, errorDetails }: Answer & { error?: unknown }) {
  if (error) return yield* errorDetailsAlert('', text(notSaved));
  if ((message || errorDetails) && !['EDOPAR', 'EDOPAF'].includes(errorCode)) {
    yield* errorDetailsAlert([message ?? ''].flat().join('\n'), errorDetails);
  }
}

export function* sendResidentialAddressSaga(values: Values) {
  const address = addressIn(values, '');
  const answer = yield* call(saveAddress, residence, address, values.address2);
  yield* tellAddress(answer);
  if (values.sameAddress) yield* call(saveAddress, contact, address, values.address2);
  return answer;
}

export function* sendContactAddressSaga(values: Values) {
  const answer = yield* call(saveAddress, contact, addressIn(values, 'contact'), values.contactAddress2);
  yield* tellAddress(answer);
  return answer;
}
