/** "ma***ya@example.com": enough to know one's own address by. */
export function maskEmail(address: string) {
  const [name = '', domain] = address.split('@');
  if (domain === undefined) return '';
  const kept = name.length > 4 ? 2 : 0;
  return `${name.slice(0, kept)}${'*'.repeat(name.length - 2 * kept)}${kept ? name.slice(-kept) : ''}@${domain}`;
}
