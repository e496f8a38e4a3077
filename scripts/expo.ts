import { type ChildProcess, spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Starts a command of Expo's with the keys of a demo build, offline and without asking anything. */
export function expo(
  args: string[],
  env: Record<string, string> = {},
  stdio: 'inherit' | 'pipe' = 'pipe',
): ChildProcess {
  return spawn(process.execPath, [`${root}node_modules/expo/bin/cli`, ...args], {
    cwd: root,
    stdio: ['ignore', stdio, stdio],
    env: { ...process.env, DEMO: 'true', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none', ...env },
  });
}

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
    child.on('exit', (code) => (code === 0 ? resolve(said) : reject(new Error(said.trim().slice(-4000)))));
  });
}
