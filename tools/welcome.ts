/*
 * Makes the text shown after the start, with a line for each demo account and the given address.
 */
import { DEMO_ACCOUNTS } from '../services/demo/credentials';

const accounts = DEMO_ACCOUNTS.map(
  ({ userId, password, shows }) => `  ${userId}   ${password}   ${shows}`,
).join('\n');

export const welcome = (origin: string): string => `
Velmora runs at   ${origin}
Sent messages     ${origin}/outbox

Sign in with one of these IDs and its password, or register:
${accounts}
`;
