import { readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage, request, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { pipeline } from 'node:stream';
import { accountRoutes } from './accounts.ts';
import { applicationRoutes } from './application.ts';
import { bankRoutes } from './banks.ts';
import { benchRoutes } from './bench.ts';
import { consentRoutes } from './consents.ts';
import { contactRoutes } from './contacts.ts';
import { contributionRateRoutes } from './contributionRate.ts';
import { contributionSplitRoutes } from './contributionSplit.ts';
import { conversionRoutes } from './conversion.ts';
import { customerRoutes } from './customer.ts';
import { documentRoutes } from './documents.ts';
import { feedRoutes } from './feeds.ts';
import { fundReportRoutes } from './fundReports.ts';
import { fundRoutes } from './funds.ts';
import { fundTransferRoutes } from './fundTransfer.ts';
import { identityRoutes } from './identity.ts';
import { mailRoutes } from './mail.ts';
import { understood, worded } from './manners.ts';
import { ndidRoutes } from './ndid.ts';
import { orderRoutes } from './orders.ts';
import { otpRoutes } from './otp.ts';
import { passwordRoutes } from './passwords.ts';
import { paymentRoutes } from './payments.ts';
import { planChangeRoutes } from './planChange.ts';
import { planRoutes } from './plans.ts';
import { profileRoutes } from './profile.ts';
import { providentFundRoutes } from './providentFund.ts';
import { questionRoutes } from './questions.ts';
import { referenceRoutes } from './reference.ts';
import { retirementRoutes } from './retirement.ts';
import { savingsRoutes } from './savings.ts';
import { type Call, Refusal, type Route } from './service.ts';
import { submissionRoutes } from './submission.ts';
import { suitabilityRoutes } from './suitability.ts';
import { taxRoutes } from './taxes.ts';
import { verificationRoutes } from './verification.ts';
import { wanted } from './wanted.ts';
import { webPlatformRoutes } from './webPlatform.ts';
import { type Trouble, World } from './world.ts';

const routes: Route[] = [
  ...benchRoutes,
  ...accountRoutes,
  ...webPlatformRoutes,
  ...questionRoutes,
  ...passwordRoutes,
  ...contactRoutes,
  ...providentFundRoutes,
  ...contributionRateRoutes,
  ...planChangeRoutes,
  ...contributionSplitRoutes,
  ...fundTransferRoutes,
  ...fundReportRoutes,
  ...identityRoutes,
  ...mailRoutes,
  ...otpRoutes,
  ...customerRoutes,
  ...conversionRoutes,
  ...consentRoutes,
  ...profileRoutes,
  ...applicationRoutes,
  ...submissionRoutes,
  ...documentRoutes,
  ...ndidRoutes,
  ...verificationRoutes,
  ...referenceRoutes,
  ...fundRoutes,
  ...planRoutes,
  ...feedRoutes,
  ...retirementRoutes,
  ...orderRoutes,
  ...savingsRoutes,
  ...paymentRoutes,
  ...bankRoutes,
  ...suitabilityRoutes,
  ...taxRoutes,
];

const here = (path: string) => join(import.meta.dirname, path);
const kinds: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.pdf': 'application/pdf',
};

async function sendFile(response: ServerResponse, root: string, path: string) {
  const inside = normalize(`/${decodeURIComponent(path)}`);
  const file = await readFile(join(root, inside)).catch(() => undefined);
  if (!file) return false;
  const hashed = inside.startsWith('/_expo/');
  response.writeHead(200, {
    'Content-Type': kinds[extname(inside)] ?? 'application/octet-stream',
    'Cache-Control': hashed ? 'public, max-age=31536000, immutable' : 'no-cache',
  });
  response.end(file);
  return true;
}

/** No request of the app is nested like that, and a service that kept it could never write it again. */
function isTooDeep(body: unknown) {
  let level = [body];
  for (let depth = 0; depth < 50 && level.length > 0; depth++) {
    level = level.flatMap((each) => (each && typeof each === 'object' ? Object.values(each) : []));
  }
  return level.length > 0;
}

/** What can't be read is refused without a word: the parser's complaint would quote a password. */
async function bodyOf(sent: Buffer<ArrayBuffer>, type = '') {
  try {
    if (type.startsWith('multipart/')) {
      return await new Response(sent, { headers: { 'Content-Type': type } }).formData();
    }
    const text = sent.toString();
    const body = /^[{[]/.test(text) ? JSON.parse(text) : text;
    if (!isTooDeep(body)) return body;
  } catch {}
  throw new Refusal(400, { message: 'The request could not be read.' });
}

/** What comes in place of an answer, after the work is done. An answer without lists is null as a whole. */
function distorted({ how, ...other }: Trouble, [status, body]: [status: number, body: unknown]) {
  if (how === 'answer') return [other.status ?? 200, other.body] as const;
  if (how !== 'null') return [status, body] as const;
  const text = JSON.stringify(body);
  const without = JSON.stringify(body, (_, value) => (Array.isArray(value) ? null : value));
  return [status, text === without ? null : JSON.parse(without)] as const;
}

/** A refusal may be written in both languages, "ไทย · English": whoever asked reads their own. */
function spoken(body: unknown, language: Call['language']) {
  const { message } = (body ?? {}) as { message?: unknown };
  const [thai, english] = typeof message === 'string' ? message.split(' · ') : [];
  return english ? { ...(body as object), message: language === 'en' ? english : thai } : body;
}

const zeroId = /^[0-]*$/;

async function answer(world: World, message: IncomingMessage, response: ServerResponse, url: URL) {
  const path = url.pathname;
  const found = routes.find(({ method, pattern }) => method === message.method && pattern.test(path));
  if (!found) return false;
  const forTheBench = path.startsWith('/demo/');
  const fields = url.searchParams.get('fields') ?? undefined;
  // Six digits in a path are a one-time code, which nothing keeps.
  if (!forTheBench) world.calls.push({ method: found.method, path: path.replace(/\/\d{6}(?=\/|$)/, '/…'), fields });
  const trouble = forTheBench
    ? undefined
    : world.trouble(`${found.method} ${path}${fields ? `?fields=${fields}` : ''}`);
  if (trouble?.how === 'hang') return true;

  const reply = (...said: [status: number, body: unknown]) => {
    const [status, body] = trouble
      ? distorted(trouble, said)
      : worded(world.manner, { method: found.method, path }, said);
    if (trouble?.how === 'drop' || trouble?.how === 'cut') {
      // It breaks off in the middle: a browser repeats by itself what got no answer at all.
      response.writeHead(status, { 'Content-Length': 9 }).write('{', () => response.destroy());
      return;
    }
    if (Buffer.isBuffer(body)) return void response.writeHead(status, { 'Content-Type': 'image/jpeg' }).end(body);
    const words = typeof body === 'string';
    const written = words ? body : JSON.stringify(body);
    const text = words && body.startsWith('<!doctype html>') ? 'text/html' : 'text/plain';
    response.writeHead(status, { 'Content-Type': words ? `${text}; charset=utf-8` : 'application/json' });
    response.end(written);
  };
  const { headers } = message;
  const language = headers['content-language'] === 'en' ? 'en' : 'th';
  if (trouble?.how === 'fail' || trouble?.how === 'cut') {
    const refusal = { message: 'ขณะนี้ระบบไม่พร้อมให้บริการ · The service is not available.' };
    reply(trouble.status ?? 500, trouble.body ?? spoken(refusal, language));
    return true;
  }
  try {
    const person = world.bearer(headers.authorization?.replace('Bearer ', ''));
    if (!found.open) {
      if (!person) throw new Refusal(401);
      const named = String(headers.userid ?? '');
      if (!zeroId.test(named) && named !== person.id) throw new Refusal(403);
    }
    const chunks: Buffer[] = [];
    for await (const chunk of message) chunks.push(chunk);
    const values = found.pattern.exec(path)?.slice(1) ?? [];
    const body = await found.answer({
      world,
      person: person as NonNullable<typeof person>,
      part: Object.fromEntries(found.names.map((name, index) => [name, values[index] ?? ''])),
      query: url.searchParams,
      body: understood(await bodyOf(Buffer.concat(chunks), headers['content-type']), world.manner) as Call['body'],
      headers,
      language,
      origin: url.origin,
    });
    await trouble?.until;
    reply(200, path.startsWith('/feeds/') ? body : wanted(body, fields));
  } catch (error) {
    if (error instanceof Refusal) reply(error.status, spoken(error.body, language));
    else {
      console.error(found.method, found.pattern.source, error);
      reply(500, { message: 'The service failed.' });
    }
  }
  return true;
}

export interface ServerOptions {
  port?: number;
  /** The bench tells passwords and codes to whoever asks, so only this machine is served unless another address is named. */
  host?: string;
  /** A folder with the built app, or the port of the bundler that makes it as it is asked for. */
  app?: string | number;
}

/** The demo back end, the bench and the app, all at one address. */
export async function startServer({ port = 0, host = process.env.DEMO_HOST ?? '127.0.0.1', app }: ServerOptions = {}) {
  const world = new World();
  const serve = async (message: IncomingMessage, response: ServerResponse) => {
    const url = new URL(message.url ?? '/', `http://${message.headers.host}`);
    const { pathname } = url;
    if (pathname === '/') return void sendFile(response, here('bench'), 'index.html');
    if (await answer(world, message, response, url)) return;
    if (message.method === 'GET') {
      if (pathname.startsWith('/bench/') && (await sendFile(response, here('bench'), pathname.slice(7)))) return;
      if (/^\/(manual|fund-files|feed-files)\//.test(pathname) && (await sendFile(response, here('files'), pathname)))
        return;
      const page = pathname === '/app' ? '/' : pathname;
      if (typeof app === 'number') {
        const onward = request(
          {
            host: '127.0.0.1',
            port: app,
            path: page + url.search,
            headers: { ...message.headers, host: `127.0.0.1:${app}` },
          },
          (reply) => {
            // Whoever asked may have left while the bundler was at work.
            if (response.destroyed) return void reply.destroy();
            response.writeHead(reply.statusCode ?? 502, reply.headers);
            pipeline(reply, response, () => {});
          },
        );
        onward.on('error', () => (response.headersSent ? response.destroy() : response.writeHead(502).end()));
        return void onward.end();
      }
      if (app && (await sendFile(response, app, page === '/' ? 'index.html' : page))) return;
    }
    // Files are asked for without it.
    if ('userid' in message.headers) {
      const asked = `${message.method} ${pathname}`;
      world.unanswered.push(asked);
      console.error(`Nothing here answers ${asked}.`);
    }
    response.writeHead(404, { 'Content-Type': 'application/json' }).end('{}');
  };
  // Whatever one request does to its own answer, the server goes on.
  const server = createServer((message, response) =>
    serve(message, response).catch(() => (response.headersSent ? response.destroy() : response.writeHead(400).end())),
  );
  // The bundler tells the page of changes over a socket.
  server.on('upgrade', (message, socket, head) => {
    if (typeof app !== 'number') return socket.destroy();
    const onward = connect(app, '127.0.0.1', () => {
      const headers = message.rawHeaders.flatMap((value, index) =>
        index % 2 ? [] : [`${value}: ${message.rawHeaders[index + 1]}`],
      );
      onward.write(`${message.method} ${message.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
      onward.write(head);
      socket.pipe(onward).pipe(socket);
    });
    onward.on('error', () => socket.destroy());
    socket.on('error', () => onward.destroy());
  });
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));
  const address = server.address();
  return {
    world,
    url: `http://localhost:${typeof address === 'object' ? address?.port : port}`,
    async close() {
      world.close();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
