import { maxCharacterLimit } from '@/shared/appConstants';

/** A longer name is cut, so that a title holds it. */
export const NameEllipsis = (text: string) =>
  text.length > maxCharacterLimit ? `${text.slice(0, maxCharacterLimit)}...` : text;
