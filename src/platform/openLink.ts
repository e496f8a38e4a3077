import { links } from './links';

/** Begins the links that lead into the app. */
export const ownLink = 'zolmapp://';

/** What a text may lead to: a page, a mail, a call, a place in the app. Nothing else is a link, a script least of all. */
export const isLink = (address: string) => address.startsWith(ownLink) || /^(https?:\/\/|mailto:|tel:)/i.test(address);

/** Follows a link that came with some content. */
export function openLink(address: string) {
  if (address.startsWith(ownLink)) links.follow(address);
  else if (isLink(address)) links.open(address).catch(() => {});
}
