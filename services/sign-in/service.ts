import { SERVICE_PATHS } from '@/config/servicePaths';
import type { Service } from '../server/service';
import { emails } from './emails';
import { newPasswords } from './newPasswords';
import { registration } from './registration';
import { signIn } from './signIn';

export const signInService: Service = {
  at: SERVICE_PATHS.main,
  operations: [signIn, ...registration, ...newPasswords, ...emails],
};
