import { config } from '@/platform/config';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { authPaths } from './authPaths';
import { get, put } from './http';

/** A phone that its customer wants to remove, until the link in the mail confirms it. */
export interface DeviceRemoval {
  firebaseFid: string;
  deviceName: string;
  email: string;
  userId: string;
}

/** Whether the service knows this phone as the customer's own. Any other answer than a plain yes is a no. */
export async function isDeviceRegistered() {
  const fid = encodeURIComponent((await storage.read('FID')) ?? '');
  const { verifyStatus } = await get<{ verifyStatus: number | string }>(authPaths.getRegisterDeviceStatus + fid);
  return Number(verifyStatus) === 1;
}

/** True once the service has removed the phone. */
export async function deleteDeviceApi({ firebaseFid }: DeviceRemoval) {
  const answer = await put<{ success: boolean }>(authPaths.putDeRegisterDevice, {
    params: { firebaseFID: firebaseFid },
  });
  return answer.success === true;
}

/** Tells the customer by mail that a phone was removed. Nobody waits for it. */
export async function sendEmailDeleteDeviceSuccess(customerId: string, removed: string) {
  const body = {
    from: config.NOTIFICATION_SENDER,
    subject: 'Remove a device from VARNEL TH Mobile Application.',
    customerId,
    informMessageTH: `ท่านได้ทำการลบอุปกรณ์ '${removed}' จากระบบ Varnel TH Mobile Application สำเร็จแล้ว`,
    informMessageEN: `you have successfully removed a device '${removed}' from Varnel TH Mobile Application.`,
    confirmMessageTH: `อีเมลล์ฉบับนี้ เป็นการแจ้งข้อมูลผ่านระบบอัตโนมัติ หากท่านไม่ได้ดำเนินการลบอุปกรณ์ หรือพบว่ามีข้อมูลหรือสิ่งผิดปกติใดๆ ที่ไม่ถูกต้อง<br>กรุณาติดต่อฝ่ายลูกค้าสัมพันธ์ โทร ${config.CALL_CENTER}`,
    confirmMessageEN: `This is an automatically generated message. If you did not perform this request.<br>Please contact VARNEL Client Service Tel. ${config.CALL_CENTER}`,
    applicationName: encodeURIComponent(config.APP_NAME),
    appVersion: encodeURIComponent(device.appVersion),
    appPlatform: encodeURIComponent(device.systemName),
    deviceName: encodeURIComponent(device.deviceName),
    registerIpAddress: encodeURIComponent(await device.ipAddress()),
  };
  await fetch(config.ENDPOINT_WEB + authPaths.sendAccountNotificationEmail, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).catch(() => {});
}
