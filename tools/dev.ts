import { spawn } from 'node:child_process';
import { createServer, type IncomingMessage, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { connect } from 'node:net';
import { drawAll } from '../art/draw';
import { startServices } from '../services/start';
import { freePort } from './port';
import { task } from './task';
import { EXPO_ENV } from './webBuild';
import { welcome } from './welcome';

/** The page must be isolated here too, or the browser's database engine does not start. */
const ISOLATION = {
  'cross-origin-opener-policy': 'same-origin',
  'cross-origin-embedder-policy': 'require-corp',
  'cross-origin-resource-policy': 'same-origin',
};

const anyPort = () =>
  new Promise<number>((resolve) => {
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const { port } = probe.address() as AddressInfo;
      probe.close(() => resolve(port));
    });
  });

const isApp = (path: string) => path === '/app' || path.startsWith('/app/');

/** Expo's server knows nothing of the folder in which the built app stands. */
const bundlerPath = (path: string) => (isApp(path) ? path.slice('/app'.length) || '/' : path);

task(async () => {
  const port = await freePort();
  await drawAll();
  const services = await startServices({ port: 0, dataFile: 'data/services.json' });
  const servicesPort = Number(new URL(services.origin).port);
  const bundlerPort = await anyPort();

  const bundler = spawn('npx', ['expo', 'start', '--web', '--port', String(bundlerPort)], {
    env: { ...process.env, ...EXPO_ENV, CI: '', BROWSER: 'none' },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  bundler.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => bundler.kill());

  const ask = (incoming: IncomingMessage, target: number, path: string) =>
    new Promise<IncomingMessage>((resolve, reject) => {
      const { method, headers } = incoming;
      const outgoing = request({ host: '127.0.0.1', port: target, path, method, headers }, resolve);
      outgoing.on('error', reject);
      incoming.pipe(outgoing);
    });

  const front = createServer(async (incoming, answer) => {
    const path = incoming.url ?? '/';
    const forServices = /^\/(api|outbox|images|website|frame)\b|^\/$/.test(path);
    try {
      const reply = forServices
        ? await ask(incoming, servicesPort, path)
        : await ask(incoming, bundlerPort, bundlerPath(path));
      answer.writeHead(reply.statusCode ?? 502, { ...reply.headers, ...ISOLATION });
      reply.pipe(answer);
    } catch {
      answer.writeHead(502).end('Not ready yet; reload in a moment.');
    }
  });

  // Reload on save travels over a web socket.
  front.on('upgrade', (incoming, socket, head) => {
    const upstream = connect(bundlerPort, '127.0.0.1', () => {
      const headers = Object.entries(incoming.headers).map(([name, value]) => `${name}: ${value}`);
      upstream.write(`GET ${incoming.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
      upstream.write(head);
      socket.pipe(upstream).pipe(socket);
    });
    upstream.on('error', () => socket.destroy());
    socket.on('error', () => upstream.destroy());
  });

  front.listen(port, process.env.HOST ?? '127.0.0.1', () =>
    console.log(welcome(`http://localhost:${port}`)),
  );
});
