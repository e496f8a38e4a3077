import type { DemoEvents } from '../../src/platform/demo.ts';
import type { Disk } from './disk.ts';
import { type Any, always, type Engine, nothing, quiet } from './engine.ts';
import type { System } from './reactNative.ts';

// What Expo's own packages build their classes on
class EventEmitter {
  listeners: { name: string; listen: (event: unknown) => void }[] = [];
  addListener(name: string, listen: (event: unknown) => void) {
    const listener = { name, listen };
    this.listeners.push(listener);
    return { remove: () => void this.listeners.splice(this.listeners.indexOf(listener), 1) };
  }
  emit(name: string, event: unknown) {
    for (const each of this.listeners) if (each.name === name) each.listen(event);
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {}
class SharedRef extends SharedObject {}

/** Files and folders are objects that the app builds its own on. */
function files(disk: Disk) {
  class Place extends SharedObject {
    uri: string;
    constructor(uri: string) {
      super();
      this.uri = uri;
    }
    validatePath() {}
    get exists() {
      return disk.has(this.uri);
    }
    create() {
      disk.make(this.uri);
    }
    delete() {
      disk.drop(this.uri);
    }
  }
  class FileSystemDirectory extends Place {
    listAsRecords() {
      return disk.list(this.uri);
    }
  }
  class FileSystemFile extends Place {
    info() {
      return { size: disk.size(this.uri) };
    }
    async copy(to: Place) {
      disk.copy(this.uri, to.uri);
    }
    async bytes() {
      return disk.read(this.uri);
    }
  }
  return {
    FileSystemFile,
    FileSystemDirectory,
    documentDirectory: disk.documents,
    cacheDirectory: disk.cache,
    async downloadFileAsync(address: string, to: Place) {
      disk.write(to.uri, await (await fetch(address)).bytes());
      return to.uri;
    },
  };
}

/** The phone's `fetch`, which knows nothing but headers and bytes. An answer is there once it begins, and its bytes later. */
function network({ own, bytes, calls }: Engine) {
  class NativeResponse extends SharedObject {
    said: Any;
    content = Promise.resolve(new Uint8Array());
    get _rawHeaders() {
      return this.said.headers;
    }
    get status() {
      return this.said.status;
    }
    get url() {
      return this.said.url;
    }
    async arrayBuffer() {
      return bytes(await this.content).buffer;
    }
    async text() {
      return new TextDecoder().decode(await this.content);
    }
  }
  class NativeRequest extends SharedObject {
    #response: NativeResponse;
    #ending = new AbortController();
    constructor(response: NativeResponse) {
      super();
      this.#response = response;
    }
    async start(address: string, { method, headers }: Any, body: Uint8Array | null) {
      // The bench is always being listened to.
      const isAwaited = !address.includes('/demo/');
      if (isAwaited) calls.add(this);
      const asked = fetch(address, {
        method,
        headers: [...headers] as [string, string][],
        body: body && Buffer.from(body),
        signal: this.#ending.signal,
      });
      this.#response.content = asked.then((answer) => answer.bytes());
      const ends = () => void calls.delete(this);
      this.#response.content.then(ends, ends);
      const { status, url, headers: said } = await asked;
      this.#response.said = own({ status, url, headers: [...said] });
    }
    cancel() {
      this.#ending.abort();
    }
  }
  return { NativeResponse, NativeRequest };
}

/** Expo's native modules, by their names. A new one needs a line here: without it the app says what is missing. */
export function startExpo(system: System, manifest: object, restart: () => void) {
  const { platform, own, soon, later, disk, firebase, memory } = system;
  const { secrets } = memory;
  const granted = soon({ granted: true, status: 'granted' });

  const size = { width: 1200, height: 900 };
  const pictureOf = async (source: string | URL) => own({ uri: await disk.keepPicture(source), ...size });
  /** Pictures keep their content, whatever is done to them. */
  function manipulate(source: string | { source: string }) {
    const from = typeof source === 'string' ? source : source.source;
    const image = { ...size, source: from, saveAsync: () => pictureOf(from) };
    const work = { resize: () => work, renderAsync: () => later(image) };
    return work;
  }

  class Photo extends SharedObject {
    static create = (file: string) => later(own({ id: memory.photos.push(file) }));
  }

  /** The message that was tapped last: the app may not have been listening yet. */
  let tapped: object | null = null;

  const played: Record<string, Any> = {
    ExponentConstants: { manifest: JSON.stringify(manifest), executionEnvironment: 'bare' },
    ExpoFetchModule: network(system),
    FileSystem: files(disk),
    ExpoSecureStore: {
      getValueWithKeyAsync: (key: string) => later(secrets.get(key) ?? null),
      setValueWithKeyAsync: (value: string, key: string) => later(void secrets.set(key, value)),
      deleteValueWithKeyAsync: (key: string) => later(void secrets.delete(key)),
    },
    ExpoFontLoader: { getLoadedFonts: () => own([]) },
    ExpoAsset: { downloadAsync: later },
    ExpoSplashScreen: { hide: nothing },
    ExpoLinking: { getLinkingURL: always(null) },
    ExpoLocalAuthentication: { isEnrolledAsync: soon(false) },
    ExpoImageManipulator: { Context: Object, Image: SharedRef, manipulate },
    ExpoCamera: {
      getCameraPermissionsAsync: granted,
      requestCameraPermissionsAsync: granted,
      ViewPrototypes: { ExpoCamera: { takePicture: () => pictureOf(disk.scene) } },
    },
    ExponentImagePicker: { launchImageLibraryAsync: async () => own({ assets: [await pictureOf(disk.scene)] }) },
    ExpoMediaLibraryNext: {
      Asset: Photo,
      // Who may only add photos has none.
      Album: SharedObject,
      Query: SharedObject,
      requestPermissionsAsync: granted,
    },
    ExpoNotificationPermissionsModule: { requestPermissionsAsync: granted },
    ExpoPushTokenManager: { getDevicePushTokenAsync: soon('token') },
    ExpoTopicSubscriptionModule: { subscribeToTopicAsync: firebase.join, unsubscribeFromTopicAsync: firebase.leave },
    ExpoNotificationPresenter: { getPresentedNotificationsAsync: soon([]) },
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => tapped,
      clearLastNotificationResponse() {
        tapped = null;
      },
    },
  };
  const idle = `
    ExpoApplication ExpoBackgroundNotificationTasksModule ExpoBadgeModule ExpoDevice ExpoKeepAwake ExpoNetwork
    ExpoNotificationCategoriesModule ExpoNotificationChannelGroupManager ExpoNotificationChannelManager
    ExpoNotificationScheduler ExpoNotificationsHandlerModule NotificationsServerRegistrationModule
  `;
  for (const name of idle.trim().split(/\s+/)) played[name] = {};
  const answers = (name: string) => (name.endsWith('Async') ? soon() : undefined);
  const modules: Record<string, Any> = {};
  for (const [name, functions] of Object.entries(played)) {
    modules[name] = quiet(Object.assign(new NativeModule(), { ViewPrototypes: {} }, functions), answers);
  }

  /** What the camera's view tells of itself. */
  const camera = { topCameraReady: { registrationName: 'onCameraReady' } };
  return {
    expo: {
      EventEmitter,
      NativeModule,
      SharedObject,
      SharedRef,
      modules,
      uuidv4: () => crypto.randomUUID(),
      reloadAppAsync: () => later(void setImmediate(restart)),
      getViewConfig: (name: string) =>
        own(
          name === 'ExpoCamera'
            ? { validAttributes: { onCameraReady: true }, directEventTypes: camera }
            : { validAttributes: {}, directEventTypes: {} },
        ),
    },
    /** Hands a push message over, as the phone's system does while the app is in front or when somebody taps it. */
    bringMessage({ data, how }: DemoEvents['push']) {
      const trigger = platform === 'ios' ? { payload: data } : { remoteMessage: { data } };
      const notification = { date: Date.now(), request: { identifier: crypto.randomUUID(), content: {}, trigger } };
      const emitter = modules.ExpoNotificationsEmitter;
      if (how !== 'opened') return emitter.emit('onDidReceiveNotification', own(notification));
      tapped = own({ notification });
      emitter.emit('onDidReceiveNotificationResponse', tapped);
    },
  };
}
