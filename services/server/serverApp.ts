import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';

/** Gives each request the connection on which its answer goes out. */
export interface ServerEnv {
  Bindings: HttpBindings;
}

export type ServerApp = Hono<ServerEnv>;
