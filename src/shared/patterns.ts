/** One blank may follow the first letter. */
export const pattern_thai = /^[\u0E01-\u0E4F]\s?[\u0E01-\u0E4F]+$/;
/** A surname may have more words: "สนิทวงศ์ ณ อยุธยา". */
export const pattern_thaiSurname = /^(?=..)[\u0E01-\u0E4F]+(\s[\u0E01-\u0E4F]+)*$/;
export const pattern_eng = /^[A-Za-z-]+$/;
/** As passports have them: "Emma Louise", "O'Brien-Smith", "van Dijk". */
export const isLatinName = (name: string) => /^(?=.*[A-Za-z])[A-Za-z '’.-]+$/.test(name.trim());
export const pattern_CapEng = /^[A-Z]+$/;
export const pattern_space = /^\s+$/;
/** Digits, and whatever stands between them: blanks, dashes. */
export const pattern_num = /^[\d\W]+$/;
export const pattern_email =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|([A-Za-z\d-]+\.)+[A-Za-z]{2,})$/;

/** Found in a text that holds what is not allowed there. */
export const pattern_specialChars = /[!#$%^&*()_+{}[\]:;<>,.?~\\@|]/;
export const pattern_passport = /[^A-Za-z\d]/;
export const pattern_num_bank = /\d/;

/** Classes of passwords: digits (N), lower-case (L) and upper-case (U) letters. */
export const pattern_pwNum = /^\d+$/;
export const pattern_pwLowercase = /^[a-z]+$/;
export const pattern_pwUppercase = /^[A-Z]+$/;
export const pattern_pwNL = /^[a-z\d]+$/;
export const pattern_pwNU = /^[A-Z\d]+$/;
export const pattern_pwLU = /^[A-Za-z]+$/;
export const pattern_pwNLU = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[A-Za-z\d]+$/;
export const pattern_password = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[A-Za-z\d]{8,}$/;

export const format_idcard = (text: string) => text.replace(/(\d)(\d{4})(\d{5})(\d\d)(\d)/, '$1 $2 $3 $4 $5');
export const format_mobilephone = (text?: string) => text?.replace(/(\d{3})(\d{3})(\d{4})/, '$1 $2 $3');
export const dash_lasercode = (text: string) => text.replace(/(\D\D\d)(\d{7})(\d\d)/, '$1-$2-$3');

/** Ids of the customer service have this form, those of the earlier systems never do. */
export const isCustomerUuid = (text: string) => /^[\dA-Fa-f]{8}-([\dA-Fa-f]{4}-){3}[\dA-Fa-f]{12}$/.test(text);
