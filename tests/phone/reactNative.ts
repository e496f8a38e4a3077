import type { Platform } from '../../scripts/expo.ts';
import type { Disk } from './disk.ts';
import { type Any, type Engine, quiet } from './engine.ts';
import type { Firebase } from './firebase.ts';
import type { Memory } from './memory.ts';
import type { Screen } from './screen.ts';

/** What the native modules have to do with. */
export interface System extends Engine {
  platform: Platform;
  screen: Screen;
  disk: Disk;
  firebase: Firebase;
  memory: Memory;
}

/**
 * The native modules of React Native, and of the libraries that are made like those, by their names.
 * A new one needs a line here: without it the app says what is missing.
 */
export function reactNativeModules({
  platform,
  own,
  soon,
  later,
  after,
  guarded,
  errors,
  screen,
  disk,
  firebase,
  memory,
}: System) {
  const isIos = platform === 'ios';
  const constants = (all: object) => quiet({ getConstants: () => own(all) });
  const window = { width: 390, height: 844, scale: 3, fontScale: 1 };

  /** Whatever the app throws or logs as an error. It says where it was, up to the root: the nearest places will do. */
  const reportException = ({ message }: Error) => errors.push(message.split('\n').slice(0, 8).join('\n'));

  const { stored } = memory;
  const storage = {
    multiGet: (keys: string[], done: Any) => done(null, own(keys.map((key) => [key, stored.get(key) ?? null]))),
    multiSet(pairs: [string, string][], done: Any) {
      for (const [key, value] of pairs) stored.set(key, value);
      done(null);
    },
    multiRemove(keys: string[], done: Any) {
      for (const key of keys) stored.delete(key);
      done(null);
    },
    getAllKeys: (done: Any) => done(null, own([...stored.keys()])),
  };

  /** Each movement comes to its end soon, unless it is stopped. */
  const movements = new Map<number, (end: object) => void>();
  const animated = quiet({
    queueAndExecuteBatchedOperations: undefined,
    connectAnimatedNodeToView: screen.connect,
    startAnimatingNode(id: number, _node: number, _config: object, end: (how: object) => void) {
      movements.set(id, end);
      after(() => movements.delete(id) && end(own({ finished: true })), 50);
    },
    stopAnimation(id: number) {
      const end = movements.get(id);
      if (movements.delete(id)) end?.(own({ finished: false }));
    },
  });

  const reducesMotion = (tell: (on: boolean) => void) => tell(true);
  const accessibility = quiet({
    getCurrentReduceMotionState: reducesMotion,
    isReduceMotionEnabled: reducesMotion,
    announceForAccessibility: (words: string) => memory.spoken.push(words),
  });
  const links = quiet({ getInitialURL: soon(null), canOpenURL: soon(true), openURL: soon(true), openSettings: soon() });

  /** The words of a stamp stand at the end of the picture's file. */
  const mark = ({ backgroundImage, watermarks }: Any) =>
    later(disk.keepPicture(backgroundImage.src.uri, watermarks.map(({ text = '' }: Any) => text).join('')));

  /** An iPhone knows a drawn picture by its path alone. */
  const drawing = {
    captureRef: () => later(disk.keepPicture(disk.scene).then((file) => (isIos ? file.replace('file://', '') : file))),
    releaseCapture: (file: string) => (isIos && file.startsWith('file:')) || disk.drop(file),
  };
  /** What is no address is passed over in silence. */
  const excludeFromBackupKey = (address: string) => {
    if (disk.has(address)) memory.spared.add(address.replace('file://', ''));
    return later();
  };

  const idle = 'Appearance Clipboard KeyboardObserver Networking RNCWebViewModule RNGestureHandlerModule UIManager';
  return {
    ...Object.fromEntries(idle.split(' ').map((name) => [name, quiet()])),
    PlatformConstants: constants({ Version: 35, osVersion: '18', interfaceIdiom: 'phone', reactNativeVersion: {} }),
    DeviceInfo: constants({ Dimensions: { window, screen: window } }),
    SourceCode: constants({ scriptURL: isIos ? 'file:///app/main.jsbundle' : 'assets://index.android.bundle' }),
    I18nManager: constants({ localeIdentifier: 'th-TH' }),
    StatusBarManager: constants({ HEIGHT: 47 }),
    BlobModule: constants({ BLOB_URI_SCHEME: 'blob' }),
    AppState: constants({ initialAppState: 'active' }),
    ExceptionsManager: quiet({ reportException }),
    // Where nobody sets them, they are as React Native has them.
    NativeReactNativeFeatureFlagsCxx: quiet(),
    NativeMicrotasksCxx: { queueMicrotask: (work: () => void) => queueMicrotask(guarded(work)) },
    NativeIdleCallbacksCxx: quiet({ requestIdleCallback: (work: () => void) => after(work) }),
    NativePerformanceCxx: quiet({ now: () => performance.now() }),
    NativeDOMCxx: quiet({
      linkRootNode: () => ({}),
      getParentNode: screen.parentOf,
      getBoundingClientRect: () => own([0, 0, 358, 48]),
      measureInWindow: (_view: object, tell: (...place: number[]) => void) => after(() => tell(0, 0, 358, 48)),
    }),
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,

    RNCAsyncStorage: storage,
    RNCNetInfo: quiet({ getCurrentState: soon({ type: 'wifi', isConnected: true, isInternetReachable: true }) }),
    RNCSafeAreaContext: constants({
      initialWindowMetrics: { insets: { top: 47, left: 0, right: 0, bottom: 34 }, frame: { x: 0, y: 0, ...window } },
    }),
    ReactNativeBlobUtil: quiet({ getConstants: () => own({}), excludeFromBackupKey }),
    RNViewShot: quiet(drawing),
    ImageLoader: quiet({ getSize: soon(isIos ? [1200, 900] : { width: 1200, height: 900 }) }, () => soon(true)),
    ImageMarker: quiet({ markWithWatermarks: mark }),

    ...(isIos
      ? {
          LinkingManager: links,
          AccessibilityManager: accessibility,
          SettingsManager: constants({ settings: {} }),
          NativeRNFBTurboApp: constants({
            FIREBASE_RAW_JSON: '{}',
            NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: { messagingSenderId: '1' } }],
          }),
          NativeRNFBTurboMessaging: quiet({
            getConstants: () => own({}),
            getToken: soon('token'),
            subscribeToTopic: firebase.join,
            unsubscribeFromTopic: firebase.leave,
          }),
        }
      : {
          IntentAndroid: links,
          AccessibilityInfo: accessibility,
          PermissionsAndroid: quiet({ requestPermission: soon('granted') }),
          RNCDatePicker: quiet({ open: soon({ action: 'dateSetAction', timestamp: 0, utcOffset: 420 }) }),
          RNCTimePicker: quiet(),
          RNCMaterialDatePicker: quiet(),
          RNCMaterialTimePicker: quiet(),
        }),
  } as Record<string, Any>;
}
