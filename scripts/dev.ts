/*
 * Runs the Expo bundler and the demo's server side by side for development. The bundler starts
 * first and is polled until it answers, since the server is given its port. An exit of the bundler
 * ends the whole script.
 */
import { createServer } from 'node:net';
import { startServer } from '../backend/server.ts';
import { expo } from './expo.ts';

/** The wished port, or any free one. */
const freePort = (wished: number) =>
  new Promise<number>((resolve, reject) => {
    const probe = createServer();
    // If 8081 is taken, port 0 lets the system choose; if that fails too, nothing is left to try.
    probe.on('error', () => (wished ? resolve(freePort(0)) : reject(new Error('No port is free.'))));
    probe.listen(wished, () => {
      const address = probe.address();
      probe.close(() => resolve(typeof address === 'object' && address ? address.port : wished));
    });
  });

const bundlerPort = await freePort(8081);
const bundler = expo(['start', '--port', String(bundlerPort)]);
let said = '';
for (const stream of [bundler.stdout, bundler.stderr]) {
  stream?.on('data', (text) => {
    said += text;
    // What goes wrong in the code is told here as well as in the app.
    if (/error|failed/i.test(String(text))) process.stderr.write(text);
  });
}
bundler.on('exit', (code) => {
  console.error(said);
  process.exit(code ?? 1);
});

for (let ready = false; !ready; ) {
  await new Promise((resolve) => setTimeout(resolve, 300));
  ready = await fetch(`http://127.0.0.1:${bundlerPort}/status`).then(
    (answer) => answer.ok,
    () => false,
  );
}

const server = await startServer({ port: await freePort(Number(process.env.PORT ?? 4000)), app: bundlerPort });
console.log(
  `\n  The app and everything around it:  ${server.url}\n  The first page takes a moment. Stop with Ctrl+C.\n`,
);

const stop = () => {
  // Without this, killing the bundler could print its whole log and end with its exit code instead
  // of 0.
  bundler.removeAllListeners('exit');
  bundler.kill();
  process.exit(0);
};
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
