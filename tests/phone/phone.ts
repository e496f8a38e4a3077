import { afterEach } from 'vitest';
import { startServer } from '../../backend/server.ts';
import type { DemoEvents } from '../../src/platform/demo.ts';
import { platform, startApp } from './app.ts';
import { startMemory } from './memory.ts';
import type { View } from './screen.ts';

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
/** On a busy machine everything takes its time. */
const patience = 30_000;
/** Nobody presses the next thing sooner. */
const moment = 100;
/** Who presses the same thing again before that meant the first time. */
const settled = 400;

function textOf({ kind, props, children }: View): string {
  if (kind === 'RCTRawText') return props.text;
  const parts = children.map(textOf);
  return parts.join(kind.includes('Text') ? '' : ' ').trim();
}
/** What a screen reader calls it. That it can't stay empty is no part of its name. */
const nameOf = (view: View): string =>
  (view.props.accessibilityLabel ?? view.props['aria-label'] ?? textOf(view)).replace(/, จำเป็น/, '');

const isField = ({ kind, props }: View) => kind.includes('TextInput') && props.editable !== false;
const isReady = ({ props: { onClick, accessibilityState: state } }: View) =>
  onClick && !state?.disabled && !state?.busy;

async function start() {
  const server = await startServer();
  const memory = startMemory();
  const launch = () =>
    startApp(server.url, memory, () => {
      app.end();
      app = launch();
    });
  let app = launch();
  const { world } = server;
  const { tell } = world;
  // A browser hears of push messages and links from the bench, a phone from its system.
  world.tell = (event: { type?: string }) => {
    tell.call(world, event);
    if (event.type === 'push') app.bringMessage(event as DemoEvents['push']);
    if (event.type === 'link') app.followLink((event as DemoEvents['link']).url);
  };

  const texts = () => app.screen.visible().filter(({ kind }) => kind === 'RCTText');
  const words = () => texts().map(textOf);

  /** What a word needs may still be on its way. */
  async function until<Found>(look: () => Found | undefined | false, missing: string): Promise<Found> {
    for (const end = Date.now() + patience; Date.now() < end; await pause(20)) {
      const found = look();
      if (found) return found;
    }
    throw new Error(`${missing} on the page ${app.page()}, which says: ${words().join(' | ')}`);
  }
  function find(name: string | RegExp, fits: (view: View) => unknown, place = -1) {
    const isMeant = (view: View) => (typeof name === 'string' ? nameOf(view) === name : name.test(nameOf(view)));
    const look = () =>
      app.screen
        .reachable()
        .filter((view) => fits(view) && isMeant(view))
        .at(place);
    return until(look, `Nothing is called “${name}”`);
  }

  let last = { tag: 0, at: 0 };
  const phone = {
    server,
    /** What the app threw or reported, and what no phone would draw. */
    errors: memory.errors,
    /** Whose messages reach it. */
    topics: memory.topics,
    photos: memory.photos,
    /** What the app keeps by a key. */
    stored: memory.stored,
    files: memory.files,
    /** The files that the phone copies to its maker. */
    backedUp: () =>
      memory
        .files()
        .filter((file) => platform === 'ios' && file.includes('/documents/'))
        .filter((file) => ![...memory.spared].some((folder) => file.startsWith(folder))),
    /** The module of the app that has something of this name to give. */
    moduleWith: (name: string) => app.moduleWith(name),
    /** The name of the page in front. */
    page: () => app.page(),
    /** Every page that has a name, but for the one that ends the session. */
    pages() {
      const stacks: object[] = Object.values(app.moduleWith('stacks').stacks);
      return [...new Set(stacks.flatMap(Object.keys))].filter((name) => name !== 'Logout');
    },
    /** Opens a page by its name. */
    open: (name: string, params?: object) => app.open(name, params),
    /** Waits for the page of that name. */
    shows: (name: string) => until(() => app.page() === name, `No ${name}`),
    /** Waits for these words, or for a part of them. */
    says: (text: string) => until(() => words().some((each) => each.includes(text)), `No “${text}”`),
    /** Waits for these words to be said aloud, or for a part of them. */
    hears: (text: string) =>
      until(() => memory.spoken.some((each) => each.includes(text)), `Nobody says “${text}” but “${memory.spoken}”`),
    /** Presses what has this label or text: of several the last one, if no other place is named. */
    async press(name: string | RegExp, place?: number) {
      const view = await find(name, isReady, place);
      if (view.tag === last.tag) await pause(last.at + settled - Date.now());
      last = { tag: view.tag, at: Date.now() };
      app.screen.touch(view);
      await pause(moment);
    },
    /** Android's own button. */
    async pressBack() {
      app.pressBack();
      await phone.rests();
    },
    /** Types into the field with this label, in place of what stands there. */
    type: async (name: string | RegExp, text: string) => app.screen.enter(await find(name, isField), text),
    /** Waits until the keyboard writes into the field with this label. */
    writesIn: (name: string) =>
      until(() => app.screen.focused()?.props.accessibilityLabel?.startsWith(name), `The keyboard isn’t at “${name}”`),
    /** Picks the first day of 1970. Android's dialog answers by itself. */
    async pickDay(name: string) {
      await phone.press(name);
      if (platform === 'android') return;
      const wheels = () => app.screen.reachable().find(({ kind }) => kind === 'RNDateTimePicker');
      app.screen.turn(await until(wheels, 'No wheels'), 0);
      await pause(moment);
      await phone.press('ตกลง');
    },
    /** Types the code that has just come. */
    async typeCode() {
      const code = await until(() => world.codes.find(({ used }) => !used), 'No code');
      await phone.says(code.reference);
      await phone.type('รหัส OTP 6 หลัก', code.digits);
    },
    /** Signs in as one of the demo's customers. */
    async signIn(name = 'mali', password = 'Varnel2026') {
      await phone.type('อีเมล หรือ รหัสผู้ใช้งาน', `${name}@example.com`);
      await phone.type('รหัสผ่าน', password);
      await phone.press('เข้าสู่ระบบ');
    },
    /** One of them, as the back end knows them. */
    person: (name: string) => world.person(name),
    /** Comes back when no answer is awaited any more, and nothing new is drawn. */
    async rests() {
      for (let calm = 0, drawn = 0; calm < 3; calm++) {
        await pause(10);
        if (drawn !== app.screen.drawings() || app.engine.calls.size > 0) calm = 0;
        drawn = app.screen.drawings();
      }
    },
    async end() {
      app.end();
      memory.end();
      await server.close();
    },
  };
  return phone;
}

/** A phone with the app on it, and its own back end. */
export type Phone = Awaited<ReturnType<typeof start>>;

/** Starts a phone for each call. Whatever the app reports as an error fails the test. */
export function phones() {
  const started: Phone[] = [];
  afterEach(async () => {
    const errors: string[] = [];
    for (const phone of started.splice(0)) {
      errors.push(...phone.errors);
      await phone.end();
    }
    if (errors.length > 0) throw new Error(`The app reported: ${errors.join('\n')}`);
  });
  return async () => {
    const phone = await start();
    started.push(phone);
    return phone;
  };
}
