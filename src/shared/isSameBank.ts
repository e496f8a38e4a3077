/** Whether both codes are those of one bank. One of them may have lost the zeros that it begins with. */
export const isSameBank = (one: unknown, other: unknown) =>
  String(one) === String(other) || (Number(one) > 0 && Number(one) === Number(other));
