import vm from 'node:vm';
import manifest from '../../app.config.ts';
import { type Platform, readBundle } from '../../scripts/expo.ts';
import { builtFor } from './build.ts';
import { startDisk } from './disk.ts';
import { type Any, always, startEngine } from './engine.ts';
import { startExpo } from './expo.ts';
import { startFirebase } from './firebase.ts';
import type { Memory } from './memory.ts';
import { reactNativeModules } from './reactNative.ts';
import { startScreen } from './screen.ts';

export const platform = process.env.PLATFORM as Platform;

const code = readBundle(platform, builtFor(platform));
const script = new vm.Script(code, { filename: `${platform}.js` });

/** Starts what phones run. Only what lies below its JavaScript is played. */
export function startApp(backEnd: string, memory: Memory, restart: () => void) {
  const engine = startEngine(memory);
  const { global, own, run } = engine;
  const disk = startDisk(engine, memory);
  const callable = new Map<string, () => Any>();
  /** What the phone's system tells the app. */
  const tell = (name: string, event?: object) => callable.get('RCTDeviceEventEmitter')?.().emit(name, own(event));
  const screen = startScreen(engine, platform, tell);
  const firebase = startFirebase(engine, memory);
  const system = { ...engine, platform, memory, screen, disk, firebase };
  const modules = reactNativeModules(system);
  const keys = JSON.parse(JSON.stringify(manifest).replaceAll(process.env.ENDPOINT ?? '', backEnd));
  const { expo, bringMessage } = startExpo(system, keys, restart);
  Object.assign(global, {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: () => never) => callable.set(name, make),
    RN$LegacyInterop_UIManager_getConstants: () => own({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: always(null),
    __nativeComponentRegistry__hasComponent: always(true),
    nativeModuleProxy: new Proxy({}, { get: (_, name: string) => modules[name] ?? null }),
    expo,
  });
  run(script);
  const registry = callable.get('AppRegistry')?.();
  registry.runApplication('main', own({ rootTag: 1, initialProps: {} }), 0);

  /** The module of the app that has something of this name to give. */
  function moduleWith(name: string) {
    const start = code.search(new RegExp(`exports(\\.${name} = |, "${name}")`));
    const id = /\n\},\s*(\d+)\s*,\s*\[/.exec(code.slice(start))?.[1];
    if (start < 0 || !id) throw new Error(`No module of the app gives “${name}”.`);
    return global.__r(Number(id));
  }
  const { ref, go } = moduleWith('startMoving');
  return {
    engine,
    screen,
    bringMessage,
    moduleWith,
    page: (): string | undefined => (ref.isReady() ? ref.getCurrentRoute()?.name : undefined),
    open: (name: string, params?: object): void => go(name, own(params)),
    /** Android's own button. */
    pressBack: () => tell('hardwareBackPress'),
    followLink: (url: string) => tell('url', { url }),
    end: engine.end,
  };
}
