import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import type { SessionState } from '@/store/slices/session';
import { authPaths } from './authPaths';
import { get, put } from './http';
import { phoneFields, referenceCode, sendMail } from './mail';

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

/** True once the service has removed the phone. */
export async function deleteDeviceApi({ firebaseFid }: Pick<DeviceRemoval, 'firebaseFid'>) {
  const answer = await put<{ success: boolean }>(authPaths.putDeRegisterDevice, {
    params: { firebaseFID: firebaseFid },
  });
  return answer.success === true;
}

/** Tells the customer by mail that a phone was removed. Nobody waits for it. */
export async function sendEmailDeleteDeviceSuccess(customerId: string, removed: string) {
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
