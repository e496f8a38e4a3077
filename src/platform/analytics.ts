import { config } from './config';

type Values = Readonly<Record<string, unknown>>;

/** Where events go: nowhere, unless the build has a place for them. */
function tell(kind: string, name: string, values: Values = {}) {
  if (!config.DEMO) return;
  const body = JSON.stringify({ kind, name, values });
  fetch(`${config.ENDPOINT}/demo/analytics`, { method: 'POST', body, keepalive: true }).catch(() => {});
}

/** Most events follow the switch of the build. */
function send(...event: Parameters<typeof tell>) {
  if (config.FIREBASE_ANALYTIC_EVENT === 'true') tell(...event);
}

/** Product analytics, attribution and session recording. None of them ever fails towards its caller. */
export const analytics = {
  event: (name: string, values?: Values) => send('event', name, values),
  screenView: (screen_class: string, screen_name: string) =>
    send('event', 'screen_view', { screen_class, screen_name }),
  userProperty: (name: string, value: string) => send('user', name, { value }),
  /** What leads to a purchase, and the purchase itself: told whatever the switch says, as is attribution. */
  sale: (name: string, values: Values) => tell('event', name, values),
  attribution: (name: string, values: Values) => tell('attribution', name, values),
  /** Names the screen in the session recording. */
  tagScreenName: (name: string) => send('recording', name),
  /** An id for this installation of the app. */
  installationId: async () => globalThis.crypto?.randomUUID?.() ?? `${Date.now()}-${Math.random()}`,
};
