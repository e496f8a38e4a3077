import { Platform } from 'react-native';
import { CANCEL } from 'redux-saga';
import { config } from '@/platform/config';
import { contentLanguage, type Language } from '@/shared/language';
import { forAnswer, within } from '@/shared/within';
import { store, until } from '@/store';
import { expireSession, isOffline } from '@/store/slices/global';
import { setToken, type Tokens } from '@/store/slices/session';
import { apiErrorRecord, isUnfound, madeRight, saysWhy } from './answer';
import { authPaths } from './paths/authPaths';
import { entryOf } from './paths/paths';
import { learnClock } from './serviceClock';

export interface RequestOptions {
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Forces the language of the answer. */
  language?: Language | null;
  headers?: Readonly<Record<string, string>>;
  /** The body: a value that is sent as JSON, or a multipart form together with `formData`. */
  params?: unknown;
  formData?: boolean;
  /** False: the path is a full address of somebody else's, which learns nothing of the session. */
  url?: 0 | false;
  /** Where the service stands, if not behind the common address. */
  host?: string;
  /** A header that takes the session's token as well. */
  tokenHeader?: string;
}

/** What the service has answered. A request never throws: what went wrong stands in `error`. */
export type ApiResult<Body> = Partial<Body> & { error?: string; count?: string };

export { apiErrorRecord, reasonOf } from './answer';

const nobody = '00000000-0000-0000-0000-000000000000';
/** A photo on a slow line takes its time. */
const patience = ({ formData }: RequestOptions) => (formData ? 120_000 : forAnswer);
/** So does a long list. Cut off on its way, it would begin anew with each try, and never be there. */
const arrival = 120_000;

/** What these are asked needs no session, or brings its own. */
const withoutSession: readonly string[] = [
  authPaths.introspect,
  authPaths.loginEndpoint,
  authPaths.checkIfEmailExists,
  authPaths.logoutEndpoint,
  authPaths.resetPasswordWithNewPassword,
];

/** The session's token speaks for whoever gives none of their own. */
const bearer = (path: string, given: RequestOptions['headers']) =>
  withoutSession.includes(path) || new Headers(given).has('Authorization')
    ? undefined
    : store.getState().auth.access_token;

/** Speaks with a token of its own, or for nobody: whoever is signed in here has no part in it. */
export const asBearer = (token = '') => ({ Authorization: token && `Bearer ${token}`, userid: nobody });

/** The headers that say who asks, in which language. One customer header goes out: the caller's where it gives one. */
export function sessionHeaders(path: string, { headers: given = {}, language, tokenHeader }: RequestOptions = {}) {
  const { auth, globalReducer } = store.getState();
  const headers = new Headers({
    Accept: 'application/json',
    'Content-Type': 'application/json',
    userid: auth.id || nobody,
    ...(config.GATEWAY_TEST_DATA && { 'Test-Data': config.GATEWAY_TEST_DATA }),
  });
  for (const [name, value] of Object.entries(given)) headers.set(name, value);
  headers.set('Content-Language', contentLanguage[language ?? globalReducer.selectedLanguage]);
  const token = bearer(path, given);
  if (token) headers.set('Authorization', `Bearer ${token}`);
  if (token && tokenHeader) headers.set(tokenHeader, token);
  // Who speaks for nobody has said so by an empty one.
  if (!headers.get('Authorization')) headers.delete('Authorization');
  return headers;
}

/** Asks a service that answers in plain words. Nobody waits long for it: undefined when it says nothing in time. */
export const getText = (path: string) =>
  within(
    5000,
    fetch(config.ENDPOINT + path, { headers: sessionHeaders(path) }).then((response) =>
      response.ok ? response.text() : undefined,
    ),
  );

let renewal: Promise<boolean> | undefined;

/** One renewal at a time serves all requests that wait for it. It moves nobody anywhere. */
export function renewToken() {
  renewal ??= (async () => {
    const { refresh_token } = store.getState().auth;
    if (!refresh_token) return false;
    const answer = await post<Tokens>(authPaths.loginEndpoint, {
      params: {
        grant_type: 'refresh_token',
        client_id: config.GATEWAY_CLIENT_ID,
        client_secret: config.GATEWAY_CLIENT_SECRET,
        refresh_token,
      },
    });
    if (store.getState().auth.refresh_token !== refresh_token) {
      // The session has ended meanwhile, and did not know of these tokens.
      const { access_token } = answer;
      if (access_token) post(authPaths.logoutEndpoint, { headers: { Authorization: `Bearer ${access_token}` } });
      return false;
    }
    // Spent by a renewal whose answer got lost: nothing renews this session any more.
    if (answer.error === 'invalid_grant') store.dispatch(expireSession('lost'));
    if (!answer.access_token) return false;
    store.dispatch(setToken(answer));
    return true;
  })().finally(() => {
    renewal = undefined;
  });
  return renewal;
}

async function send(path: string, options: RequestOptions, signal: AbortSignal): Promise<Response> {
  const { method, params, formData, url, host = config.ENDPOINT } = options;
  const headers = url === false ? undefined : sessionHeaders(path, options);
  if (formData) headers?.delete('Content-Type');
  const hasBody = params !== undefined && method !== 'GET' && method !== 'DELETE';
  const asked = Date.now();
  const response = await fetch((url === false ? '' : host) + path, {
    method,
    headers,
    body: hasBody ? (formData ? (params as FormData) : JSON.stringify(params)) : undefined,
    signal,
  });
  // What is read may have been kept on the way, with the time of another day.
  if (url !== false && method !== 'GET') learnClock(response.headers.get('Date'), asked);
  return response;
}

/** What one customer asked is never asked again in the name of the next. */
const hasLeft = (id: string) => id !== '' && store.getState().auth.id !== id;

/** The status of each answer. It stands beside the body: many bodies have a `status` of their own. */
const statuses = new WeakMap<object, number>();
const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** An answer that has come. A promise of one would read like no answer at all. */
export type Settled = object & { then?: never };

/** The HTTP status that an answer came with; undefined where none came. */
export const statusOf = (answer: Settled) => statuses.get(answer);

/** Whether a record that may be missing is missing, where the path doesn't promise one. One odd answer is no proof of it. */
export function findsNothing(answer: ApiResult<{ data: unknown; errorCode: string }>) {
  const { data, error, errorCode } = answer;
  return !data && !error && !errorCode && (statusOf(answer) === 404 || !saysWhy(answer));
}

/** Asks for such a record. That a service can't find it counts once it has been said twice. */
export async function getIfAny<Data>(path: string): Promise<ApiResult<{ data: Data; errorCode: string }>> {
  const first = await get<{ data: Data; errorCode: string }>(path);
  return statusOf(first) === 404 ? get(path) : first;
}

async function read(response: Response, path: string, formData?: boolean): Promise<unknown> {
  if (formData && !response.ok) return apiErrorRecord();
  // An answer that breaks off counts as none; one that can't be read is an answer.
  const raw = await response.text();
  if (formData && response.headers.get('content-type') === 'text/html; charset=utf-8') return raw;
  let body: unknown;
  try {
    if (response.status !== 204 && raw) body = JSON.parse(raw);
  } catch {
    if (formData) return response;
    body = apiErrorRecord();
  }
  const answer = madeRight(body, response.status, entryOf(path));
  const count = response.headers.get('x-total-count');
  return count !== null && isObject(answer) ? Object.assign(answer, { count }) : answer;
}

async function attempt(path: string, options: RequestOptions, signal: AbortSignal, begins: () => void) {
  const token = options.url === false ? undefined : bearer(path, options.headers);
  const { id } = store.getState().auth;
  let response = await send(path, options, signal);
  if (token && (response.status === 401 || response.status === 403)) {
    const renewed = store.getState().auth.access_token !== token || (await renewToken());
    if (renewed && store.getState().auth.access_token && !hasLeft(id)) response = await send(path, options, signal);
  }
  begins();
  const answer = await read(response, path, options.formData);
  if (isObject(answer)) statuses.set(answer, response.status);
  return answer;
}

/** One odd answer is no proof that there is nothing. */
const isProof = (answer: unknown, { insists, under }: ReturnType<typeof entryOf>) => {
  const list = (answer as Record<string, unknown>)[under];
  return !Array.isArray(list) || list.length > 0 || !(insists || isUnfound(list));
};

const offline = () => isOffline(store.getState());

/**
 * Asks once, and again only what may be repeated: after a definite loss of the connection it waits for the network.
 * Everything else comes back as an error, since nobody knows whether the service acted on it.
 */
async function run(path: string, options: RequestOptions, ended: AbortSignal): Promise<unknown> {
  const entry = entryOf(path);
  const { repeats: repeatable } = entry;
  let isSecond = false;
  const { id } = store.getState().auth;
  while (!ended.aborted && !hasLeft(id)) {
    const one = new AbortController();
    const stop = () => one.abort();
    let timer = setTimeout(stop, patience(options));
    /** `fetch` gives an answer as soon as it begins, on phones as well. What became of an order its list tells sooner. */
    const begins = () => {
      if (!repeatable) return;
      clearTimeout(timer);
      timer = setTimeout(stop, arrival);
    };
    if (repeatable) {
      ended.addEventListener('abort', stop, { once: true });
      // Android tells of a lost connection by the failed request itself; elsewhere a request can hang on it.
      if (Platform.OS !== 'android' && !offline()) until(offline, one.signal).then(stop);
    }
    try {
      const answer = await attempt(path, options, one.signal, begins);
      if (isSecond || isProof(answer, entry)) return answer;
      isSecond = true;
    } catch {
      if (!repeatable) return apiErrorRecord();
      // The phone may tell of the loss a moment after the request has felt it.
      if (!offline()) await new Promise((resolve) => setTimeout(resolve, 500));
      if (!offline()) return apiErrorRecord();
      await until(() => !offline(), ended);
    } finally {
      clearTimeout(timer);
      stop();
    }
  }
  return apiErrorRecord();
}

const operation =
  (method: RequestOptions['method']) =>
  <Body = Record<string, unknown>>(path: string, options: RequestOptions = {}) => {
    const ended = new AbortController();
    // A cancelled worker takes its request along.
    return Object.assign(run(path, { method, ...options }, ended.signal) as Promise<ApiResult<Body>>, {
      [CANCEL]: () => ended.abort(),
    });
  };

export const get = operation('GET');
export const post = operation('POST');
export const put = operation('PUT');
export const patch = operation('PATCH');
export const del = operation('DELETE');

/** All five under one name, for workers, whose own `put` is another. */
export const httpClient = { get, post, put, patch, del };
