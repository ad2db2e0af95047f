/*
 * Gathers the operations for signing in, registering, passwords and e-mails into one service at
 * the main path.
 */
import { SERVICE_PATHS } from '@/config/servicePaths';
import type { Service } from '../server/service';
import { emails } from './emails';
import { passwordReset } from './passwordReset';
import { registration } from './registration';
import { signIn } from './signIn';

export const signInService: Service = {
  at: SERVICE_PATHS.main,
  operations: [signIn, ...registration, ...passwordReset, ...emails],
};
