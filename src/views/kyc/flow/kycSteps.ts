/** The steps of the flow that take no photo. "Next" leads from each step to the following number. */
export const KYC_STEPS = {
  statusCheck: -1,
  terms: 0,
  chooseSide: 7,
  twoSideReview: 17,
  submitted: 18,
  /** For users from Nigeria, who begin here. */
  identityNumber: 19,
  refused: 20,
} as const;

interface Shot {
  /** Its first step. It has three: what to do, the camera, and a look at the photo. */
  first: number;
  /** What the user counts as a step: the pose, the selfie, and the document with all its photos. */
  stepKyc: 1 | 2 | 3;
  photo: 'imgAction' | 'imgSelfie' | 'imgFront' | 'imgBack';
  /** How many sides the document has. */
  side?: 1 | 2;
}

/** The photos that the user takes, in the order of their steps. */
export const SHOTS = {
  action: { first: 1, stepKyc: 1, photo: 'imgAction' },
  selfie: { first: 4, stepKyc: 2, photo: 'imgSelfie' },
  oneSide: { first: 8, stepKyc: 3, photo: 'imgFront', side: 1 },
  cardFront: { first: 11, stepKyc: 3, photo: 'imgFront', side: 2 },
  cardBack: { first: 14, stepKyc: 3, photo: 'imgBack', side: 2 },
} as const satisfies Record<string, Shot>;

export type ShotName = keyof typeof SHOTS;

const PAGES = ['instruction', 'camera', 'review'] as const;

/** Which photo a step is about, and which of its three pages it shows. */
export function shotOf(step: number): { name: ShotName; page: (typeof PAGES)[number] } | undefined {
  for (const name of Object.keys(SHOTS) as ShotName[]) {
    const page = PAGES[step - SHOTS[name].first];
    if (page) return { name, page };
  }
  return undefined;
}

/** Where "Back" leads from a step. It leaves the flow where there is none. */
export function stepBefore(step: number, wasRefused: boolean): number | undefined {
  switch (step) {
    case KYC_STEPS.statusCheck:
    case KYC_STEPS.terms:
    case KYC_STEPS.submitted:
    case KYC_STEPS.identityNumber:
    case KYC_STEPS.refused:
      return undefined;
    case SHOTS.action.first:
      return wasRefused ? KYC_STEPS.refused : KYC_STEPS.terms;
    case SHOTS.cardFront.first:
      return KYC_STEPS.chooseSide;
    default:
      return step - 1;
  }
}
