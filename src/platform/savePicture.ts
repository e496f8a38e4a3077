import { Album, Asset, requestPermissionsAsync } from 'expo-media-library';
import type { ComponentRef, RefObject } from 'react';
import { Platform, type View } from 'react-native';

export type Drawn = RefObject<ComponentRef<typeof View> | null>;

/** Its sources come uncompiled and don't pass our type check: an import would bring them into it. */
const { captureRef } = require('react-native-view-shot') as {
  captureRef: (view: Drawn, options: { format: 'png'; fileName: string }) => Promise<string>;
};

/** Where the phone sorts its pictures by app. */
const album = 'Varnel';

/** Keeps what the view shows as a picture among the phone's photos. Fails where it can't be drawn or stored. */
export async function savePicture(view: Drawn, name: string): Promise<'saved' | 'denied'> {
  const { granted } = await requestPermissionsAsync(true);
  if (!granted) return 'denied';
  const file = await captureRef(view, { format: 'png', fileName: `${name}-` });
  const address = file.startsWith('file:') ? file : `file://${file}`;
  // Who may only add photos has no albums: never on iOS, and not on every Android.
  const isInAlbum = Platform.OS === 'android' && (await Album.create(album, [address]).catch(() => undefined));
  if (!isInAlbum) await Asset.create(address);
  return 'saved';
}
