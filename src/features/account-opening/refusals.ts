import { config } from '@/platform/config';
import type { TextEntry } from '@/shared/language';

const { CALL_CENTER: number, SERVICE_EMAIL: address } = config;

export const contact: TextEntry = {
  english: `Contact Customer Service Tel. ${number} or Email ${address}`,
  thai: `ติดต่อ Customer Service Tel. ${number} หรือ Email ${address}`,
};

/** The text of an error ends in its code: " (30200)". */
export const withoutCode = ({ english, thai }: TextEntry): TextEntry => ({
  english: english.slice(0, -8),
  thai: thai.slice(0, -8),
});
