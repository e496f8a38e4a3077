/** Fewest characters of the name that a new customer is greeted by. */
export const permissibleLengthOfCharactersForUserName = 2;
/** A longer name is cut here and ends in "...". */
export const maxCharacterLimit = 10;
export const numOfRiskQuestions = 11;
export const maxBankAccountNo = 20;

/** Bytes of a picture that may be sent, both ends included. Before that it is made to fit: `platform/pictureSizes.ts`. */
export const minSize = 1024;
export const maxSize = 4 * 1024 * 1024;

/** The one fund that takes no savings plan. */
export const fundWithoutPlans = 'VARNEL IDX50TSF-TSFX';
