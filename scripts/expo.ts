import { type ChildProcess, spawn } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { buildHermesBundleAsync } from '@expo/metro-config/build/serializer/exportHermes.js';

export const root = fileURLToPath(new URL('..', import.meta.url));

type Environment = Record<string, string>;

/** Nothing goes on working for a script that has ended. */
const atWork = new Set<ChildProcess>();
process.once('exit', () => {
  for (const child of atWork) child.kill();
});

/** Runs a tool of the project's own, named by its file in `node_modules`, on the project's own Node. */
export function tool(file: string, args: string[], env: Environment = {}): ChildProcess {
  const child = spawn(process.execPath, [`${root}node_modules/${file}`, ...args], {
    cwd: root,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, NO_COLOR: '1', ...env },
  });
  atWork.add(child);
  child.once('exit', () => atWork.delete(child));
  return child;
}

/** Starts a command of Expo's with the keys of a demo build, offline and without asking anything. */
export const expo = (args: string[], env: Environment = {}) =>
  tool('expo/bin/cli', args, { DEMO: 'true', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none', ...env });

export const exportWeb = (folder: string, env?: Environment) =>
  expo(['export', '--platform', 'web', '--output-dir', folder], env);

export type Platform = 'android' | 'ios';

/** What phones of a platform run, as text. They read the build keys only when the app starts. */
export const exportPhone = (platform: Platform, folder: string) =>
  expo(['export', '--platform', platform, '--no-bytecode', '--no-minify', '--output-dir', folder], { DEMO: '' });

export function readBundle(platform: Platform, folder: string) {
  const place = `${folder}/_expo/static/js/${platform}/`;
  return readFileSync(place + readdirSync(place)[0], 'utf8');
}

/** The stores get bytecode, which is made of that text: what the phones' own engine can't read shows here. */
export const compile = (code: string) =>
  buildHermesBundleAsync({ projectRoot: root, filename: 'index.js', code, map: null });

/** The same app, drawn with the pieces that a phone draws it with. */
export const exportPhonePieces = (folder: string, env?: Environment) =>
  exportWeb(folder, { ...env, EXPO_OVERRIDE_METRO_CONFIG: 'scripts/phonePieces.ts' });

/** Waits for the end of a command; what it said is part of the error when it failed. */
export function ended(child: ChildProcess) {
  let said = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream?.on('data', (text) => {
      said += text;
    });
  }
  return new Promise<string>((resolve, reject) => {
    child.on('error', reject);
    child.on('close', (code) => (code === 0 ? resolve(said) : reject(new Error(said.trim().slice(-20_000)))));
  });
}
