/** Standard Base64 of a text in any script. */
export const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));
