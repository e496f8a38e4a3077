import { go } from '@/navigation/go';
import { config } from '@/platform/config';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { text } from '@/shared/language';
import { within } from '@/shared/within';
import { store } from '@/store';
import { showAlert } from '@/store/slices/global';
import type { SessionState } from '@/store/slices/session';
import { deleteDeviceRegister } from '@/store/slices/settings';
import { get, put, reasonOf } from '../http';
import { inMail, phoneFields, referenceCode, sendMail } from '../mail';
import { outcomeOf } from '../outcome';
import { authPaths } from '../paths/authPaths';
import type { Device } from '../types';

/** A phone that its customer wants to remove, until the link in the mail confirms it. */
export interface DeviceRemoval {
  firebaseFid: string;
  deviceName: string;
  email: string;
  userId: string;
}

/**
 * Whether the service knows this phone as the customer's own: any other answer than a plain yes is a no. Undefined without
 * an answer.
 */
export async function isDeviceRegistered(userId?: string) {
  const fid = encodeURIComponent((await storage.read('FID')) ?? '');
  const { verifyStatus } = await get<{ verifyStatus: number | string }>(authPaths.getRegisterDeviceStatus + fid, {
    headers: userId ? { userid: userId } : {},
  });
  return verifyStatus === undefined ? undefined : Number(verifyStatus) === 1;
}

/**
 * Makes this phone one of the customer's own. `verifyBy` is the number or address that confirmed it. The headers name a
 * customer who can't sign in yet.
 */
export async function createRegisterDeviceRecord(
  verifyType: 'otp' | 'email',
  verifyBy: string,
  headers?: Record<string, string>,
) {
  const [firebaseFID, fcmToken, registerIpAddress] = await Promise.all([
    storage.read('FID'),
    storage.read('FCM_TOKEN'),
    device.ipAddress(),
  ]);
  return put(authPaths.putRegisterDevice, {
    headers,
    params: {
      firebaseFID,
      appVersion: device.appVersion,
      appPlatform: device.systemName,
      deviceName: device.deviceName,
      registerIpAddress,
      verifyType,
      verifyBy,
      ...(verifyType === 'otp' && { deviceVersion: device.systemVersion, fcmToken }),
    },
  });
}

/** Sends the link that confirms this phone. Its reference code, or undefined when no mail went out. */
export async function sendVerificationMail({ id, username, email }: Pick<SessionState, 'id' | 'username' | 'email'>) {
  const code = referenceCode();
  const sent = await sendMail(authPaths.sendVerifyByEmail, {
    subject: `โปรดยืนยันตัวตนของท่าน Confirm your identity (Reference Code : VR${code})`,
    customerName: username,
    userId: id,
    token: await storage.read('FID'),
    email,
    to: email,
    ...(await phoneFields()),
  });
  return sent ? code : undefined;
}

/** Sends the link that confirms the removal. True once the mail has been accepted. */
export const sendVerifyByEmailForDeleteDevice = async ({ firebaseFid, deviceName, email, userId }: DeviceRemoval) =>
  sendMail(authPaths.sendVerifyByEmail, {
    subject: 'Please confirm to remove a device from VARNEL TH Mobile Application.',
    customerName: email,
    informMessageTH: `หากท่านต้องการลบอุปกรณ์ '${inMail(deviceName)}' จากระบบ Varnel TH Mobile Application`,
    informMessageEN: `you have removed a device '${inMail(deviceName)}' from Varnel TH Mobile Application.`,
    confirmMessageTH: 'กรุณาคลิ้ก link ด้านล่างเพื่อยืนยันการลบอุปกรณ์',
    confirmMessageEN: 'Please click on the link below to remove a device',
    userId,
    token: firebaseFid,
    email,
    to: email,
    ...(await phoneFields()),
  });

export const deleteDeviceApi = async ({ firebaseFid }: Pick<DeviceRemoval, 'firebaseFid'>) =>
  outcomeOf(await put(authPaths.putDeRegisterDevice, { params: { firebaseFID: firebaseFid } }), () => true);

/** Whether the phone is removed. After a lost answer the list of phones tells: undefined where it can't. */
async function isRemoved(removal: Pick<DeviceRemoval, 'firebaseFid'>) {
  const outcome = await deleteDeviceApi(removal);
  if (outcome !== 'unanswered') return outcome === 'saved';
  const list = await within(10_000, get<{ data: Device[] }>(authPaths.getRegisterDevices));
  const known = list?.data?.map(({ firebaseFid }) => firebaseFid) ?? [];
  // One without the phone in hand says nothing.
  return known.includes((await storage.read('FID')) ?? '') ? !known.includes(removal.firebaseFid) : undefined;
}

/** Tells the customer by mail that a phone was removed. Nobody waits for it. */
export async function sendEmailDeleteDeviceSuccess(customerId: string, deviceName: string) {
  const removed = inMail(deviceName);
  await sendMail(authPaths.sendAccountNotificationEmail, {
    subject: 'Remove a device from VARNEL TH Mobile Application.',
    customerId,
    informMessageTH: `ท่านได้ทำการลบอุปกรณ์ '${removed}' จากระบบ Varnel TH Mobile Application สำเร็จแล้ว`,
    informMessageEN: `you have successfully removed a device '${removed}' from Varnel TH Mobile Application.`,
    confirmMessageTH: `อีเมลล์ฉบับนี้ เป็นการแจ้งข้อมูลผ่านระบบอัตโนมัติ หากท่านไม่ได้ดำเนินการลบอุปกรณ์ หรือพบว่ามีข้อมูลหรือสิ่งผิดปกติใดๆ ที่ไม่ถูกต้อง<br>กรุณาติดต่อฝ่ายลูกค้าสัมพันธ์ โทร ${config.CALL_CENTER}`,
    confirmMessageEN: `This is an automatically generated message. If you did not perform this request.<br>Please contact VARNEL Client Service Tel. ${config.CALL_CENTER}`,
    ...(await phoneFields()),
  });
}

const notRemoved = {
  english: 'The device could not be removed. Please try again.',
  thai: 'ลบอุปกรณ์ไม่สำเร็จ กรุณาลองอีกครั้ง',
};

/** Removes a phone of the customer. Until the service has done so, nothing is said to be done. */
export async function removeDevice({ firebaseFid, deviceName }: Pick<DeviceRemoval, 'firebaseFid' | 'deviceName'>) {
  const done = await isRemoved({ firebaseFid });
  if (!done) {
    const title = done === undefined ? reasonOf() : text(notRemoved);
    store.dispatch(showAlert({ type: 'error', title, message: '' }));
    return false;
  }
  store.dispatch(deleteDeviceRegister(firebaseFid));
  sendEmailDeleteDeviceSuccess(store.getState().auth.id, deviceName);
  return true;
}

const pending = 'deleteDeviceData';

/** Has a link sent that confirms the removal. Only the phone asked for last waits for one. */
export async function askForRemoval(removal: DeviceRemoval) {
  await storage.write(pending, JSON.stringify(removal));
  return sendVerifyByEmailForDeleteDevice(removal);
}

/** The removal that waits for a link with this token: that of an earlier one removes nothing. */
export async function pendingRemoval(token?: string | null) {
  const removal: DeviceRemoval | null = JSON.parse((await storage.read(pending)) || 'null');
  return removal?.firebaseFid === token ? removal : null;
}

/** The link in the mail has been followed. */
export async function finishRemoval(token: string) {
  const removal = await pendingRemoval(token);
  if (removal?.userId !== store.getState().auth.id || !(await removeDevice(removal))) return;
  await storage.remove(pending);
  go('SuccessDeleteDevice', { deviceName: removal.deviceName });
}
