/** The windows that the player opens on the home screen. The panels and windows share these names. */
export const HOME_MODALS = {
  rank: 'rank',
  level: 'level',
  ability: 'ability',
  building: 'building',
} as const;

export type HomeModalKind = (typeof HOME_MODALS)[keyof typeof HOME_MODALS];

export interface HomeModalProps {
  status: boolean;
  /** Closes the window of this name. */
  handle: (name: HomeModalKind) => void;
}
