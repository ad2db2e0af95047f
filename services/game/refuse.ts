import { Refusal } from '../server/refusal';

/** Refuses a request of the game. The app's screens tell refusals apart by their code. */
export const refuse = (code: string, message: string) => new Refusal(409, message, { code });
