import { config } from '@/platform/config';

/** A link to the host of the videos that names none. */
export const isBareLink = (link: string) => link === config.VIDEO_SHORT_LINK_PREFIX;

/** What stands before the id in the links that people copy. Without a host there are no short links. */
function markers() {
  const host = config.VIDEO_SHORT_LINK_PREFIX.replace(/^\w+:\/\//, '').replaceAll('.', '\\.');
  return new RegExp(['vi/', 'v=', '/v/', host, '/embed/'].filter(Boolean).join('|'));
}

/** The id of a video, from a link of any kind or as it is. */
export function extractVideoId(link: string) {
  const [whole = '', behind] = link.split(markers());
  return behind === undefined ? whole : (/^[\w-]*/.exec(behind)?.[0] ?? '');
}
