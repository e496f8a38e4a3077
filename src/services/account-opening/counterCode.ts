import { store } from '@/store';
import { get } from '../http';
import { feedsFundsPaths as paths } from '../paths/feedPaths';
import { perCustomer } from '../perCustomer';

/** How the service says that there is no code yet, or that it has expired. */
const gone = ['QR_ERR_001', 'QR_002', 'QRCODE IS UNDEFINED', 'IS EXPIRE QRCODE'];

interface Reply {
  code: string;
  message: string;
  QrCode: string;
}

const ask = (path: string) => get<Reply>(path + store.getState().auth.id);

/** The code that a shop's counter scans. Null when there is none to be had, undefined when the service could not say. */
export const counterCode = perCustomer(async () => {
  const { QrCode, code = '', message = '' } = await ask(paths.getCounterCode);
  if (!gone.includes(code) && !gone.includes(message)) return QrCode;
  return (await ask(paths.getNewCounterCode)).QrCode ?? null;
});

/** The phone has been put away: nobody scans its code for now. */
export const putAwayCode = () => void ask(paths.putAwayCounterCode);
/** The customer proves who they are in another way. */
export const endCode = () => void ask(paths.endCounterCode);
