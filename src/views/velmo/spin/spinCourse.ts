import { JACKPOT_TEXT } from '@/config/game/gameIds';

/** What a spin has won, as the service says. */
export interface SpinResult {
  /** The cell of the reel, counted from 1. */
  number: number;
  text?: string;
}

/** The first cell wins nothing. The reel stops there when the service has drawn no prize. */
const NO_PRIZE: SpinResult = { number: 1 };

export interface SpinCourse {
  /**
   * The reel turns from `starting` until the end of `landing`. The request is sent when `asking`
   * begins, and the result is on view from `showing` on.
   */
  phase: 'resting' | 'starting' | 'asking' | 'landing' | 'showing';
  /** Whether another spin follows this one. */
  repeats: boolean;
  /** Of the last spin; from `landing` on, of this one. There is none before the first spin. */
  result?: SpinResult;
}

export type SpinEvent =
  | { type: 'start' }
  | { type: 'stop' }
  /** Without a result, the service has refused or not answered. */
  | { type: 'answer'; result?: SpinResult }
  /** The phase has lasted as long as it should. */
  | { type: 'next'; hasSpins: boolean };

/** How long the reel takes to the picture before its result. From there it moves on with the text. */
export const LANDING_MS = 900;

/** How long each phase lasts. The reel asks for as long as the answer takes. */
export const PHASE_MS: Readonly<Record<SpinCourse['phase'], number | undefined>> = {
  resting: undefined,
  starting: 1000,
  asking: undefined,
  landing: LANDING_MS,
  showing: 1000,
};

export const AT_REST: SpinCourse = { phase: 'resting', repeats: false };

/** One spin after the other, until the player stops them, one fails, or the jackpot comes. */
export function spinCourse(course: SpinCourse, event: SpinEvent): SpinCourse {
  const { phase, repeats } = course;
  switch (event.type) {
    case 'start':
      return phase === 'resting' ? { ...course, phase: 'starting', repeats: true } : course;
    case 'stop':
      return repeats ? { ...course, repeats: false } : course;
    case 'answer': {
      if (phase !== 'starting' && phase !== 'asking') return course;
      const { result } = event;
      return {
        phase: 'landing',
        repeats: repeats && result !== undefined,
        result: result ?? NO_PRIZE,
      };
    }
    case 'next':
      if (phase === 'starting') return { ...course, phase: 'asking' };
      if (phase === 'landing') return { ...course, phase: 'showing' };
      if (phase !== 'showing') return course;
      return repeats && event.hasSpins && course.result?.text !== JACKPOT_TEXT
        ? { ...course, phase: 'starting' }
        : { ...course, phase: 'resting', repeats: false };
  }
}

/** Until the result shows, nothing on the screen may give it away. */
export const isTurning = ({ phase }: SpinCourse): boolean =>
  phase === 'starting' || phase === 'asking' || phase === 'landing';
