const SILENCED = [
  'log',
  'info',
  'debug',
  'warn',
  'error',
  'trace',
  'dir',
  'table',
  'group',
] as const;

/** Turns the console off, since what it writes could be read from the phone's log. */
export function silenceConsole(): void {
  // Developers need the log.
  if (__DEV__) return;
  for (const name of SILENCED) console[name] = () => {};
}
