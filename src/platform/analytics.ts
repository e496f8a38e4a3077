import { config } from './config';

type Values = Readonly<Record<string, unknown>>;

/** Where events go: nowhere, unless the build has a place for them. */
function tell(kind: string, name: string, values: Values = {}) {
  if (!config.ANALYTICS) return;
  const body = JSON.stringify({ kind, name, values });
  fetch(config.ANALYTICS, { method: 'POST', body, keepalive: true }).catch(() => {});
}

/** Most events follow the switch of the build. */
function send(...event: Parameters<typeof tell>) {
  if (config.FIREBASE_ANALYTIC_EVENT === 'true') tell(...event);
}

/** Tells which campaign has led to what the customer did. Nobody learns whether it arrived. */
export const attributionLogger = (name: string, values: Values) => tell('attribution', name, values);

/** Product analytics, attribution and session recording. None of them ever fails towards its caller. */
export const analytics = {
  event: (name: string, values?: Values) => send('event', name, values),
  appOpened: () => tell('event', 'app_open'),
  screenView: (screen_class: string, screen_name: string) =>
    tell('event', 'screen_view', { screen_class, screen_name }),
  userProperty: (name: string, value: string) => tell('user', name, { value }),
  loggedIn: (method: string) => tell('event', 'login', { method }),
  /** Says whose session is being recorded. */
  recordingUser: (name: string) => tell('recording', 'identity', { name }),
  /** Told whatever the switch says, as is attribution: what leads to a purchase, and the purchase itself. */
  sale: (name: string, values: Values) => tell('event', name, values),
  attribution: attributionLogger,
  /** A recording shows the shapes of the pages, and never what is typed. */
  startRecording: (key: string) =>
    tell('recording', 'start', { key, automaticScreenNames: true, maskTextFields: true, schematic: true }),
  /** Names the screen in the session recording. */
  tagScreenName: (name: string) => tell('recording', name),
  /** An id for this installation of the app. The service knows a phone by it, so nobody must be able to guess it. */
  installationId: async () => globalThis.expo?.uuidv4?.() ?? crypto.getRandomValues(new Uint32Array(4)).join('-'),
};
