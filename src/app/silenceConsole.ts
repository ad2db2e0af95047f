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

/** From here on nothing that the app writes can be read from the phone's log. */
export function silenceConsole(): void {
  // While developing, faults must be seen.
  if (__DEV__) return;
  for (const name of SILENCED) console[name] = () => {};
}
