/*
 * Builds the error alert for an unsent email, looking up its text at each call.
 */
import { text } from '@/shared/language';
import type { Alert } from '@/store/slices/global';

const notSent = { english: 'The email could not be sent. Please try again.', thai: 'ส่งอีเมลไม่สำเร็จ กรุณาลองอีกครั้ง' };

export const mailNotSent = (): Alert => ({ type: 'error', title: '', message: text(notSent) });
