import { createServer } from 'node:net';
import { Trouble } from './run';

export const DEFAULT_PORT = 8080;

/** The port of the setting PORT, when nobody else has it. */
export async function freePort(): Promise<number> {
  const port = Number(process.env.PORT ?? DEFAULT_PORT);
  if (!Number.isInteger(port) || port < 1 || port > 65535) {
    throw new Trouble(`PORT is "${process.env.PORT}", which is no port.`);
  }
  await new Promise<void>((resolve, reject) => {
    const probe = createServer();
    probe.once('error', () =>
      reject(
        new Trouble(
          `Port ${port} is in use. Stop what uses it, or choose another: PORT=8081 npm start`,
        ),
      ),
    );
    probe.listen(port, process.env.HOST ?? '127.0.0.1', () => probe.close(() => resolve()));
  });
  return port;
}
