import { again, once } from '../paths/paths';
import type { Answer } from '../types';

/** How customers of the web platform get an account of the app. */
export const webPlatformPaths = {
  verifyCustomer: again(
    '/customer/api/v1/verifyCustomer?fields=detail%7Bmobile%2Cemail%7D%2Cvalid%2CerrorDetails%7BerrorCode%2CerrorDesc%7D%2CerrorDesc%7Blang%7D',
  ),
  requestCode: once('/gateway/api/user/generateOTPToConvertCustomer'),
} as const;

export interface VerifiedCustomer extends Answer {
  data: {
    valid?: boolean;
    /** Both are partly hidden. */
    detail?: { mobile?: string; email?: string } | null;
    errorDetails?: { errorCode: string; errorDesc: string }[];
    errorDesc?: { lang?: string };
  };
}
