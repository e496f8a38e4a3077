import type { IncomingMessage } from 'node:http';
import type { Person } from './person.ts';
import type { World } from './world.ts';

/** One request, as the services see it. */
// biome-ignore lint/suspicious/noExplicitAny: each service checks what it is sent
export interface Call<Body = any> {
  world: World;
  /** Who asks: known from the token alone, never from a header. */
  person: Person;
  /** The parts of the path that its pattern names. */
  part: Record<string, string>;
  query: URLSearchParams;
  body: Body;
  headers: IncomingMessage['headers'];
  language: 'th' | 'en';
  /** The address the request came to: links in mails and files lead there. */
  origin: string;
}

/** What a service refuses, with the status and the body it answers. */
export class Refusal extends Error {
  readonly status: number;
  readonly body: unknown;
  constructor(status: number, body: unknown = {}) {
    super(`Refused with ${status}`);
    this.status = status;
    this.body = body;
  }
}

/** The records of a list that was sent. Where something else was sent, the request is refused. */
export function listOf(sent: unknown = []): Record<string, unknown>[] {
  if (Array.isArray(sent) && sent.every((each) => each && typeof each === 'object')) return sent;
  throw new Refusal(400, { message: 'The request names no list.' });
}

export interface Route {
  method: string;
  pattern: RegExp;
  names: string[];
  open: boolean;
  answer: (call: Call) => unknown;
}

/** `GET /customer/api/v1/me/registerDevice/:fid` and what it answers. */
function route(open: boolean, line: string, answer: Route['answer']): Route {
  const [method = '', path = ''] = line.split(' ');
  const names: string[] = [];
  const pattern = path.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/:(\w+)/g, (_, name: string) => {
    names.push(name);
    return '([^/]+)';
  });
  return { method, pattern: new RegExp(`^${pattern}/?$`, 'i'), names, open, answer };
}

/** Needs a token that is still good. */
export const own = (line: string, answer: Route['answer']) => route(false, line, answer);
/** Answers anybody: what serves before a sign-in. */
export const open = (line: string, answer: Route['answer']) => route(true, line, answer);
