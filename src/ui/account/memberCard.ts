import dayjs from 'dayjs';
import { cardChecks } from '@/shared/cardChecks';
import { type Card, complaintOf, idCard, type Paper } from './DopaCardForm';

/** Members may be younger than investors. */
const isBorn = (day: string) => day !== '' && dayjs().diff(day, 'day') > 1;
export const memberCard: Required<Paper> = {
  ...idCard,
  birthday: [idCard.birthday[0], (day) => (isBorn(day) ? undefined : cardChecks.birthday(''))],
};

/** Names and code only have to be there: the registration office judges them. */
export const missingOf = (paper: Paper) => (card: Card) =>
  complaintOf(paper, card, 'numberId') ??
  (['firstNameTh', 'lastNameTh', 'birthday', 'lazerCode'] as const)
    .map((field) => (card[field] && field !== 'birthday' ? undefined : complaintOf(paper, card, field)))
    .find(Boolean);
