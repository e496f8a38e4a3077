import { config } from './config';

/** What the bench and the tests can make happen around the app. Nothing of this runs unless the build has the demo key. */
export interface DemoEvents {
  push: { data: Record<string, unknown>; how: 'foreground' | 'background' | 'opened' };
  link: { url: string };
  appState: { state: 'active' | 'background' };
  open: { name: string; params?: object };
  signIn: { username: string; password: string };
  logOut: object;
  fill: { step: string };
}
type Name = keyof DemoEvents;

const listeners = new Map<Name, Set<(event: never) => void>>();
let following = false;

async function follow() {
  let next: number | undefined;
  while (listeners.size > 0) {
    try {
      const answer = await fetch(`${config.ENDPOINT}/demo/events${next === undefined ? '' : `?after=${next}`}`);
      const { events, upTo }: { events: { type: Name }[]; upTo: number } = await answer.json();
      next = upTo;
      for (const event of events) for (const listen of listeners.get(event.type) ?? []) listen(event as never);
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 1000));
    }
  }
}

export function onDemo<Event extends Name>(name: Event, listen: (event: DemoEvents[Event]) => void) {
  if (!config.DEMO) return () => {};
  const all = listeners.get(name) ?? new Set();
  listeners.set(name, all.add(listen));
  if (!following) {
    following = true;
    follow();
  }
  return () => void all.delete(listen);
}

/** What the page's address asks of a demo build, such as the link that starts it: `?link=zolmapp://…`. */
export function demoOption(name: 'link' | 'version' | 'biometry' | 'push') {
  if (!config.DEMO || typeof location === 'undefined') return null;
  return new URLSearchParams(location.search).get(name);
}
