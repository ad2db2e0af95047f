import { MAIN_API_URL } from '@/config/appConfig';
import { ask, askUnchecked } from './ask';
import type { HttpAnswer } from './contract/httpAnswer';
import type { BodyOf, Done } from './contract/route';
import { signInRoutes } from './contract/signInRoutes';
import { accepted } from './http';

/** For an account that was made without a profile. */
export type ProfileCompletionRequest = BodyOf<typeof signInRoutes.completeProfile>;
export type FullProfileRegistrationRequest = BodyOf<typeof signInRoutes.registerWithProfile>;

/** The answer's `used` tells whether somebody has this ID already. */
export const checkUserId = (userId: string) =>
  ask(MAIN_API_URL, signInRoutes.checkUserId, { userId });

/** Checks the ID of whoever invited the user. The answer's `exists` tells if it has an account. */
export const checkWitness = (userId: string) =>
  ask(MAIN_API_URL, signInRoutes.checkWitness, { userId });

/**
 * Like `accepted`, but an answer without `success` counts as accepted too: the service may well have made
 * the account.
 */
export const acceptedByDefault = <Body extends Done>({ status, data }: HttpAnswer<Body>): Body =>
  accepted({ status, data: { ...data, success: data.success ?? true } });

export const register = async (body: ProfileCompletionRequest) =>
  acceptedByDefault(await askUnchecked(MAIN_API_URL, signInRoutes.completeProfile, body));

/** Makes a new account together with its whole profile. */
export const registerWithProfile = async (body: FullProfileRegistrationRequest) =>
  acceptedByDefault(await askUnchecked(MAIN_API_URL, signInRoutes.registerWithProfile, body));
