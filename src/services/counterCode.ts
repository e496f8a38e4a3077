import { store } from '@/store';
import { feedsFundsPaths as paths } from './feedPaths';
import { get } from './http';

/** How the service says that there is no code yet, or that it has expired. */
const gone = ['QR_ERR_001', 'QR_002', 'QRCODE IS UNDEFINED', 'IS EXPIRE QRCODE'];

interface Reply {
  code: string;
  message: string;
  QrCode: string;
}

const ask = (path: string) => get<Reply>(path + store.getState().auth.id);

let asked: Promise<string | null | undefined> | undefined;

/** The code that a shop's counter scans. Null when there is none to be had, undefined when the service could not say. */
export function counterCode() {
  asked ??= (async () => {
    const { QrCode, code = '', message = '' } = await ask(paths.getCounterCode);
    if (!gone.includes(code) && !gone.includes(message)) return QrCode;
    return (await ask(paths.getNewCounterCode)).QrCode ?? null;
  })().finally(() => {
    asked = undefined;
  });
  return asked;
}

/** The phone has been put away: nobody scans its code for now. */
export const putAwayCode = () => void ask(paths.putAwayCounterCode);
/** The customer proves who they are in another way. */
export const endCode = () => void ask(paths.endCounterCode);
