import { Album, Asset, requestPermissionsAsync } from 'expo-media-library';
import type { ComponentRef, RefObject } from 'react';
import { Platform, type View } from 'react-native';

export type Drawn = RefObject<ComponentRef<typeof View> | null>;

/** Its sources come uncompiled and don't pass our type check: an import would bring them into it. */
const { captureRef, releaseCapture } = require('react-native-view-shot') as {
  captureRef: (view: Drawn, options: { format: 'png'; fileName?: string; result?: 'base64' }) => Promise<string>;
  releaseCapture: (path: string) => void;
};

/** Where the phone sorts its pictures by app. */
const album = 'Varnel';

const fileOf = async (view: Drawn, more?: { fileName: string }) => {
  const file = await captureRef(view, { format: 'png', ...more });
  return file.startsWith('file:') ? file : `file://${file}`;
};

/**
 * What the view shows: as text, and where it lies as a file among the app's own. The library deletes what it has named itself
 * when the app starts anew, also where nobody has used it.
 */
export const pictureOf = async (view: Drawn) => ({
  encoded: (await captureRef(view, { format: 'png', result: 'base64' })).replace(/\s/g, ''),
  pathName: await fileOf(view),
});

/** Deletes the file of a drawn picture that has served. True once nobody can use it any more. */
export function dropPicture(pathName: string) {
  try {
    // An iPhone knows it by its path alone.
    releaseCapture(pathName.replace('file://', ''));
    return true;
  } catch {
    return false;
  }
}

/** Keeps what the view shows as a picture among the phone's photos. Fails where it can't be drawn or stored. */
export async function savePicture(view: Drawn, name: string): Promise<'saved' | 'denied'> {
  const { granted } = await requestPermissionsAsync(true);
  if (!granted) return 'denied';
  const address = await fileOf(view, { fileName: `${name}-` });
  try {
    // Who may only add photos has no albums: never on iOS, and not on every Android.
    const isInAlbum = Platform.OS === 'android' && (await Album.create(album, [address]).catch(() => undefined));
    if (!isInAlbum) await Asset.create(address);
    return 'saved';
  } finally {
    dropPicture(address);
  }
}
