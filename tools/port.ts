import { createServer } from 'node:net';
import { UserError } from './run';

const DEFAULT_PORT = 8080;

/** The port from the setting PORT, or the default one. Fails if another program uses it. */
export async function freePort(): Promise<number> {
  const port = Number(process.env.PORT ?? DEFAULT_PORT);
  if (!Number.isInteger(port) || port < 1 || port > 65535) {
    throw new UserError(`PORT is "${process.env.PORT}", which is no port.`);
  }
  await new Promise<void>((resolve, reject) => {
    const probe = createServer();
    probe.once('error', () =>
      reject(
        new UserError(
          `Port ${port} is in use. Stop what uses it, or choose another: PORT=8081 npm start`,
        ),
      ),
    );
    probe.listen(port, process.env.HOST ?? '127.0.0.1', () => probe.close(() => resolve()));
  });
  return port;
}
