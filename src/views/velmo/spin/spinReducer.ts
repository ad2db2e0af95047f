import { JACKPOT_TEXT } from '@/config/game/gameIds';

/** What a spin has won, as the service says. */
export interface SpinResult {
  /** The cell of the reel, counted from 1. It can rest between two of them. */
  number: number;
  text?: string;
}

/** The first cell wins nothing. The reel stops there when the service has drawn no prize. */
const NO_PRIZE: SpinResult = { number: 1 };
/** As long as nobody knows what a spin has won, the reel shows no prize, and not that there is none. */
const UNKNOWN: SpinResult = { number: 1.5 };

export interface SpinState {
  /**
   * The reel turns from `starting` until the end of `landing`. The request is sent when `requesting`
   * begins, and the result is on view from `showing` on.
   */
  phase: 'idle' | 'starting' | 'requesting' | 'landing' | 'showing';
  /** Whether another spin follows this one. */
  repeats: boolean;
  /** Of the last spin; from `landing` on, of this one. There is none before the first spin. */
  result?: SpinResult;
}

export type SpinEvent =
  | { type: 'start' }
  | { type: 'stop' }
  /** The player no longer sees the reel. */
  | { type: 'leave' }
  /** Without a result, the service has refused or not answered. */
  | { type: 'answer'; result?: SpinResult; isRefused?: boolean }
  /** The phase has lasted as long as it should. */
  | { type: 'next'; hasSpins: boolean };

/** How long the reel takes to the picture before its result. From there it moves on with the text. */
export const LANDING_MS = 900;

/** How long each phase lasts. `requesting` lasts until the answer comes. */
export const PHASE_MS: Readonly<Record<SpinState['phase'], number | undefined>> = {
  idle: undefined,
  starting: 1000,
  requesting: undefined,
  landing: LANDING_MS,
  showing: 1000,
};

/**
 * The same without motion: the result comes with the answer. It stays for as long as the reel would have turned, so
 * that the spins don't follow each other faster.
 */
export const STILL_PHASE_MS: typeof PHASE_MS = {
  ...PHASE_MS,
  starting: 0,
  landing: 0,
  showing: 1000 + LANDING_MS + 1000,
};

export const IDLE: SpinState = { phase: 'idle', repeats: false };

/** The state machine of the reel: it spins until the player stops it, a spin fails, or the jackpot comes. */
export function spinReducer(spinState: SpinState, event: SpinEvent): SpinState {
  const { phase, repeats } = spinState;
  switch (event.type) {
    case 'start':
      return phase === 'idle' ? { ...spinState, phase: 'starting', repeats: true } : spinState;
    case 'stop':
      return repeats ? { ...spinState, repeats: false } : spinState;
    case 'leave':
      return { ...spinState, phase: phase === 'starting' ? 'idle' : phase, repeats: false };
    case 'answer': {
      if (phase !== 'starting' && phase !== 'requesting') return spinState;
      const { result, isRefused } = event;
      return {
        phase: 'landing',
        repeats: repeats && result !== undefined,
        result: result ?? (isRefused ? NO_PRIZE : UNKNOWN),
      };
    }
    case 'next':
      if (phase === 'starting') return { ...spinState, phase: 'requesting' };
      if (phase === 'landing') return { ...spinState, phase: 'showing' };
      if (phase !== 'showing') return spinState;
      return repeats && event.hasSpins && spinState.result?.text !== JACKPOT_TEXT
        ? { ...spinState, phase: 'starting' }
        : { ...spinState, phase: 'idle', repeats: false };
  }
}

/** Until the result shows, nothing on the screen may give it away. */
export const isTurning = ({ phase }: SpinState): boolean =>
  phase === 'starting' || phase === 'requesting' || phase === 'landing';
