import { openBooks } from './frame/books';
import { buildFrame, listen, type RunningFrame } from './frame/server';
import type { Service } from './frame/service';
import { initialState } from './state';

/** Every service of the app: a new one adds its line here and its data in state.ts. */
const services: readonly Service[] = [];

export interface StartOptions {
  port: number;
  hostname?: string;
  /** Where the services keep their data; without it they start empty each time. */
  dataFile?: string;
  webFolder?: string;
  testControls?: boolean;
}

export async function startServices(options: StartOptions): Promise<RunningFrame> {
  const { port, hostname, dataFile, ...frame } = options;
  const books = await openBooks(initialState, dataFile);
  return listen(buildFrame({ services, books, ...frame }), port, hostname);
}
