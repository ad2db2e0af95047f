import './settings';

import { spawn } from 'node:child_process';
import { createServer, type IncomingMessage, request } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';
import { drawAll } from '../art/draw';
import {
  isCrossSiteRequest,
  isLocalHost,
  OTHER_SITE,
  PAGE_HEADERS,
  UNKNOWN_HOST,
} from '../services/server/csrfGuard';
import { isThisMachine, ONLY_THIS_MACHINE } from '../services/server/networkGuard';
import { lockDataFile } from './dataLock';
import { freePort } from './port';
import { task } from './task';
import { BENCH_BUILD, EXPO_ENV } from './webBuild';
import { welcome } from './welcome';

const HOST = '127.0.0.1';

/** `npm run bench` shows single components and screens instead of the app. */
const showsBench = process.argv[2] === 'bench';

/** How long a request waits for services that start again. */
const RESTART_MS = 5000;

const unusedPort = () =>
  new Promise<number>((resolve) => {
    const probe = createServer().listen(0, HOST, () => {
      const { port } = probe.address() as AddressInfo;
      probe.close(() => resolve(port));
    });
  });

/** Runs a program of Node's beside this one. When either ends, so does the other. */
function runBeside(program: string, args: readonly string[], env: Record<string, string> = {}) {
  const child = spawn(process.execPath, [require.resolve(program), ...args], {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  child.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => child.kill());
}

// A signal alone would end this program without the event `exit`, and the others would run on.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());

const isOpen = (port: number) =>
  new Promise<boolean>((resolve) => {
    const probe = connect(port, HOST, () => resolve(true));
    probe.on('error', () => resolve(false)).end();
  });

/** Waits until a server listens at the port, or until the time is over. */
async function waitForPort(port: number, timeoutMs = Number.POSITIVE_INFINITY): Promise<void> {
  const end = Date.now() + timeoutMs;
  while (!(await isOpen(port)) && Date.now() < end) await pause(100);
}

/** Starts the services, and starts them again whenever one of their files is saved. */
async function startServices(): Promise<number> {
  const port = await unusedPort();
  runBeside('tsx/cli', ['watch', '--clear-screen=false', 'tools/devServices.ts', String(port)]);
  await waitForPort(port);
  return port;
}

/** Starts Expo's development server. It translates files on request and reloads the page on save. */
async function startBundler(): Promise<number> {
  const port = await unusedPort();
  runBeside('expo/bin/cli', ['start', '--web', '--port', String(port)], {
    ...EXPO_ENV,
    ...(showsBench && BENCH_BUILD.env),
    CI: 'false',
    BROWSER: 'none',
  });
  await waitForPort(port);
  return port;
}

/** The services answer requests and serve the phone frame. All other files come from Expo's server. */
const isForServices = (path: string) =>
  path === '/' || /^\/(api|outbox|images|website|frame|static)\b/.test(path);

/** The path as the services read it: `/api/../outbox` leads to the outbox too. */
function pathOf({ url }: IncomingMessage): string {
  const address = `http://${HOST}${url}`;
  if (!URL.canParse(address)) return '/';
  const { pathname, search } = new URL(address);
  return pathname + search;
}

/** The page lives at `/app/`, as the built app does, but Expo's server serves the app at `/`. */
const bundlerPath = (path: string) => path.replace(/^\/app(\/|$)/, '/');

/**
 * Why a request isn't passed on. Both servers behind this address take everything for a request of this machine,
 * on which Expo's even opens files. So what others in the network must not have is kept from them here.
 */
function refusalOf({ headers, socket }: IncomingMessage, isForOthers: boolean): string | undefined {
  if (!isLocalHost(headers.host, process.env.HOST)) return UNKNOWN_HOST;
  if (isCrossSiteRequest(headers.host, headers.origin)) return OTHER_SITE;
  return isForOthers || isThisMachine(socket.remoteAddress) ? undefined : ONLY_THIS_MACHINE;
}

task(async () => {
  await lockDataFile();
  const port = await freePort();
  await drawAll();
  const servicesPort = await startServices();
  const bundlerPort = await startBundler();

  const forward = (incoming: IncomingMessage, target: number, path: string) =>
    new Promise<IncomingMessage>((resolve, reject) => {
      // The host is another one there, and would no longer fit the origin.
      const { origin: _, ...others } = incoming.headers;
      const headers = { ...others, host: HOST };
      const { method } = incoming;
      const outgoing = request({ host: HOST, port: target, path, method, headers }, resolve);
      outgoing.on('error', reject);
      incoming.pipe(outgoing);
    });

  /** A reverse proxy, so that the app and the services have one address, as they have by `npm start`. */
  const proxy = createServer(async (incoming, answer) => {
    const path = pathOf(incoming);
    const refusal = refusalOf(incoming, isForServices(path) && !path.startsWith('/outbox'));
    if (refusal) {
      answer.writeHead(403).end(refusal);
      return;
    }
    try {
      if (isForServices(path)) await waitForPort(servicesPort, RESTART_MS);
      const reply = isForServices(path)
        ? await forward(incoming, servicesPort, path)
        : await forward(incoming, bundlerPort, bundlerPath(path));
      // The browser's database engine only starts in an isolated page, so these headers are needed.
      answer.writeHead(reply.statusCode ?? 502, { ...reply.headers, ...PAGE_HEADERS });
      reply.pipe(answer);
    } catch {
      answer.writeHead(502).end('Nothing answers behind this address.');
    }
  });

  // Expo's server tells the page by a web socket that a file was saved.
  proxy.on('upgrade', (incoming, socket, head) => {
    if (refusalOf(incoming, false)) return socket.destroy();
    const upstream = connect(bundlerPort, HOST, () => {
      const headers = Object.entries(incoming.headers).map(([name, value]) => `${name}: ${value}`);
      upstream.write(`GET ${incoming.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
      upstream.write(head);
      socket.pipe(upstream).pipe(socket);
    });
    upstream.on('error', () => socket.destroy());
    socket.on('error', () => upstream.destroy());
  });

  proxy.listen(port, process.env.HOST ?? HOST, () =>
    console.log(welcome(`http://localhost:${port}`)),
  );
});
