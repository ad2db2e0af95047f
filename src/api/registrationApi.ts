import { MAIN_API_URL } from '@/config/appConfig';
import type { HttpAnswer } from './contract/outcome';
import type { BodyOf, Done } from './contract/route';
import { signInRoutes } from './contract/signInRoutes';
import { accepted, ask, post } from './http';

/** The profile of an account that exists but has none yet. */
export type ProfileCompletionRequest = BodyOf<typeof signInRoutes.completeProfile>;
export type FullProfileRegistrationRequest = BodyOf<typeof signInRoutes.registerWithProfile>;

/** Whether the ID is taken stands in the answer's `used`. */
export const checkUserId = (userId: string) =>
  ask(MAIN_API_URL, signInRoutes.checkUserId, { userId });

/** Whether somebody with that ID can have invited the user stands in the answer's `exists`. */
export const checkWitness = (userId: string) =>
  ask(MAIN_API_URL, signInRoutes.checkWitness, { userId });

/**
 * The body of a registration's answer. Here only `success` false is a refusal: an answer that leaves
 * it out may be that of an account which exists by now.
 */
export const unlessRefused = <Body extends Done>({ status, data }: HttpAnswer<Body>): Body =>
  accepted({ status, data: { ...data, success: data.success ?? true } });

export const register = async (body: ProfileCompletionRequest) =>
  unlessRefused(await post(MAIN_API_URL, signInRoutes.completeProfile, body));

/** Makes a new account together with its whole profile. */
export const registerWithProfile = async (body: FullProfileRegistrationRequest) =>
  unlessRefused(await post(MAIN_API_URL, signInRoutes.registerWithProfile, body));
