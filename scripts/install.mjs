import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

/** On an older one npm leaves out parts of the test runner, and says nothing. */
function isTooOld() {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number);
  return major === 20 ? minor < 19 : major === 22 ? minor < 12 : major < 22;
}

/** Installs what the lock file names, unless that has been done. */
export function install() {
  if (isTooOld()) {
    console.error(`This needs Node 20.19, 22.12 or newer, and runs on ${process.versions.node}.`);
    process.exit(1);
  }
  const lock = readFileSync(`${root}package-lock.json`, 'utf8');
  // The mark had another name when an older Node could still leave it, with parts missing.
  const mark = `${root}node_modules/.complete`;
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return;
  console.log('Installing what is missing (once, a minute or two) …');
  // A shell finds npm under the name that it has on each system.
  const { status } = spawnSync('npm ci --no-audit --no-fund --loglevel=error', {
    cwd: root,
    stdio: 'inherit',
    shell: true,
  });
  if (status !== 0) process.exit(status ?? 1);
  writeFileSync(mark, lock);
}

/** A demo speaks to no live service, whatever keys of a release stand in the shell. */
const isLive = (key) => /^(ENV|ENDPOINT.*|OIDC_.*|GATEWAY_.*|REMOTE_CONFIG|ANALYTICS)$/.test(key);

/** Runs a script on the project's own Node, whatever Node was there before. */
export function run(script, ...args) {
  const env = Object.fromEntries(Object.entries(process.env).filter(([key]) => !isLive(key)));
  const node = ['node', 'node.exe'].map((name) => `${root}node_modules/node/bin/${name}`).find(existsSync);
  const child = spawn(node ?? process.execPath, [`${root}scripts/${script}`, ...args], {
    cwd: root,
    stdio: 'inherit',
    env,
  });
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
  child.on('exit', (code) => process.exit(code ?? 1));
}
