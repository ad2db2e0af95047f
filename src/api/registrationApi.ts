import { MAIN_API_URL } from '@/config/appConfig';
import type { BodyOf } from './contract/route';
import { signInRoutes } from './contract/signInRoutes';
import { ask } from './http';

/** The profile of an account that exists but has none yet. */
export type ProfileCompletionRequest = BodyOf<typeof signInRoutes.completeProfile>;
export type FullProfileRegistrationRequest = BodyOf<typeof signInRoutes.registerWithProfile>;

/** Whether the ID is taken stands in the answer's `used`. */
export const checkUserId = (userId: string) =>
  ask(MAIN_API_URL, signInRoutes.checkUserId, { userId });

/** Whether somebody with that ID can have invited the user stands in the answer's `exists`. */
export const checkWitness = (userId: string) =>
  ask(MAIN_API_URL, signInRoutes.checkWitness, { userId });

export const register = (body: ProfileCompletionRequest) =>
  ask(MAIN_API_URL, signInRoutes.completeProfile, body);

/** Makes a new account together with its whole profile. */
export const registerWithProfile = (body: FullProfileRegistrationRequest) =>
  ask(MAIN_API_URL, signInRoutes.registerWithProfile, body);
