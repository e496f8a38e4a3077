import { spawn, spawnSync } from 'node:child_process';
import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { constants, setPriority } from 'node:os';
import { needChromium } from './chromium.ts';
import { compile, ended, expo, exportPhone, exportWeb, type Platform, readBundle, root, tool } from './expo.ts';

let passed = 0;
let failed = 0;

/** Something that must hold. One line tells how it went; what it had to say follows only if it failed. */
async function check(name: string, work: () => Promise<unknown>, tests = () => ({ passed: 0, failed: 0 })) {
  const start = performance.now();
  const error = await work().then(
    () => undefined,
    (reason: Error) => reason,
  );
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`  ${error ? '✗' : '✓'} ${name}  ${seconds} s`);
  if (error) console.log(`\n${error.message}\n`);
  const each = tests();
  passed += each.passed || Number(!error);
  failed += each.failed || Number(Boolean(error));
  return !error;
}

/** Each test counts for itself. */
function checkTests(name: string, project: string, options: string[] = [], env = {}) {
  const report = `${root}dist/tests/${project}.json`;
  rmSync(report, { force: true });
  const args = ['run', '--project', project, '--reporter=dot', '--reporter=json', `--outputFile.json=${report}`];
  return check(
    name,
    () => ended(tool('vitest/vitest.mjs', [...args, ...options], env)),
    () => {
      const said = existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')) : {};
      return { passed: said.numPassedTests ?? 0, failed: said.numFailedTests ?? 0 };
    },
  );
}

/** Work that takes long and can wait leaves the processor to what is timed. */
function patiently(child: ReturnType<typeof expo>) {
  if (child.pid) setPriority(child.pid, constants.priority.PRIORITY_LOW);
  return ended(child);
}

const phones = `${root}dist/phones`;
/** A mistake that only phones have shows in what they run: when it is made as the stores get it, and on its own roads. */
async function walkPhoneRoads(name: string, platform: Platform) {
  const folder = `${phones}/${platform}`;
  const isMade = await check(`${name} bundle`, async () => {
    await patiently(exportPhone(platform, folder));
    await compile(readBundle(platform, folder));
  });
  if (isMade) await checkTests(`${name} roads`, platform, ['--maxWorkers=25%'], { PHONE_BUILDS: phones });
}

/** Both native projects are made in a folder of their own, with push messages: the checkout stays as it is. */
async function makeNativeProjects() {
  const folder = `${root}dist/native`;
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const file of ['package.json', 'app.config.ts']) copyFileSync(root + file, `${folder}/${file}`);
  symlinkSync(`${root}src`, `${folder}/src`, 'junction');
  const services = { GOOGLE_SERVICES_JSON: 'google-services.json', GOOGLE_SERVICES_PLIST: 'GoogleService-Info.plist' };
  for (const file of Object.values(services)) writeFileSync(`${folder}/${file}`, '<plist><dict/></plist>');
  await patiently(expo(['prebuild', folder, '--no-install'], { DEMO: '', ...services }));
  const made = (file: string) => readFileSync(`${folder}/${file}`, 'utf8');
  const manifest = made('android/app/src/main/AndroidManifest.xml');
  if (/RECORD_AUDIO"(?! tools:node="remove")/.test(manifest)) throw new Error('The Android app records sound.');
  if (made('android/app/src/main/res/values/styles.xml').includes('DayNight'))
    throw new Error('By a dark theme Android writes white on white.');
  if (made('ios/Varnel/Info.plist').includes('Landscape')) throw new Error('An iPad turns the app.');
  if (!made('ios/Varnel/Supporting/th.lproj/InfoPlist.strings').includes('NSCameraUsageDescription'))
    throw new Error('iOS asks Thai phones for the camera in English.');
  if (!made('ios/Varnel/AppDelegate.swift').includes('FirebaseApp.configure()'))
    throw new Error('The iOS app gets no push messages.');
  const packaged = readdirSync(`${folder}/android/app/src/main/assets/legal`);
  const missing = readdirSync(`${root}src/shared/legal`).filter((file) => !packaged.includes(file));
  if (missing.length > 0) throw new Error(`The Android app lacks ${missing.join(', ')}.`);
}

/** A build for the stores hears what it lacks, and nothing else. It has keys of its own, whatever lies in the checkout. */
async function refuseForStores() {
  const folder = `${root}dist/store`;
  const places = 'src/shared/thaiPlaces.ts';
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(`${folder}/src/shared`, { recursive: true });
  copyFileSync(`${root}app.config.ts`, `${folder}/app.config.ts`);
  const keys =
    `ANDROID_PACKAGE IOS_BUNDLE ENDPOINT GATEWAY_CLIENT_SECRET OIDC_ISSUER_PROD OIDC_CLIENT_ID_PROD NOTIFICATION_SENDER
    CALL_CENTER SERVICE_EMAIL PLACEHOLDER_EMAIL STORE_PAGE REMOTE_CONFIG`.split(/\s+/);
  writeFileSync(`${folder}/release.local`, ['ENV=prod', ...keys.map((key) => `${key}=given`)].join('\n'));
  const mustHear = async (reason: string, env = {}) => {
    const build = ended(
      spawn(process.execPath, [`${folder}/app.config.ts`], { env: { NODE_ENV: 'production', ...env } }),
    );
    const heard = await build.catch(({ message }: Error) => message);
    if (!heard.includes(`(docs/release.md):\n${reason}\n    at `))
      throw new Error(`A build for the stores should hear “${reason}”, and hears “${heard}”.`);
  };
  writeFileSync(`${folder}/${places}`, '');
  await mustHear('ENDPOINT is missing.', { ENDPOINT: '' });
  copyFileSync(root + places, `${folder}/${places}`);
  await mustHear("Provinces have the demo's codes: run scripts/addresses.mjs.");
}

const web = `${root}dist/web`;
async function walkRoads() {
  const ready = await Promise.all([
    check('Browser', needChromium),
    check('Browser build', () => ended(exportWeb(web))),
  ]);
  if (!ready.every(Boolean)) return;
  await checkTests('Roads', 'browser', ['--maxWorkers=50%'], { APP_BUILD: web });
  await checkTests('Roads with trouble', 'sweep', ['--maxWorkers=75%'], { APP_BUILD: web });
}

for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(130));

/** "quick", or the tests to run and what else Vitest takes; without either, everything. */
const asked = process.argv.slice(2);
const quickly = asked[0] === 'quick';
if (asked.length > 0 && !quickly) {
  const { status } = spawnSync(process.execPath, ['node_modules/vitest/vitest.mjs', 'run', ...asked], {
    cwd: root,
    stdio: 'inherit',
  });
  process.exit(status ?? 1);
}

await Promise.all([
  check('Types', () => ended(tool('typescript/bin/tsc', ['--noEmit']))),
  check('Lint and format', () => ended(tool('@biomejs/biome/bin/biome', ['ci', '--colors=off']))),
  checkTests('Logic', 'logic'),
  // Plain Node reads the demo and what it takes from the app. It wants full file names, which nothing else here does.
  check('Demo', async () => (await (await import('../backend/server.ts')).startServer()).close()),
]);
// The workers are tested on a fast clock, which a processor busy with bundling could not keep up with.
if (!quickly) {
  await Promise.all([
    walkRoads(),
    walkPhoneRoads('Android', 'android'),
    walkPhoneRoads('iOS', 'ios'),
    check('Android and iOS projects', makeNativeProjects),
    check('Builds for the stores', refuseForStores),
  ]);
}

console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
