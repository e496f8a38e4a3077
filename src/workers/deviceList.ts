import { get, reasonOf } from '@/services/http';
import { authPaths } from '@/services/paths/authPaths';
import type { Device } from '@/services/types';
import { failedDeviceRegister, receiveDeviceRegister } from '@/store/slices/settings';
import { inTime, put } from './effects';

const lastUse = ({ loggedInAt }: Device) => (loggedInAt ? Date.parse(loggedInAt) : Number.POSITIVE_INFINITY);
const newestFirst = (one: Device, other: Device) =>
  Number(lastUse(one) < lastUse(other)) - Number(lastUse(one) > lastUse(other));

/** The phones on which the customer has signed in. One that nobody has signed in on yet is the newest. */
export function* deviceRegisterSaga() {
  const answer = yield* inTime(15_000, get<{ data: Device[] }>, authPaths.getRegisterDevices);
  if (answer?.data) yield* put(receiveDeviceRegister(answer.data.sort(newestFirst)));
  else yield* put(failedDeviceRegister(reasonOf(answer)));
}
