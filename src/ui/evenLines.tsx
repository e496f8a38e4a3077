/** A phone has no such way to break lines. */
export const evenLines = (text: string) => text;
