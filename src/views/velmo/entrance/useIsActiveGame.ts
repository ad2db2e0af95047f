import { useEffect, useState } from 'react';
import { createObservableList } from '@/platform/observableList';

const games = createObservableList<symbol>();

/** The game can be open twice: below the main tabs and above them. Only the newer one is active. */
export function useIsActiveGame(): boolean {
  const [self] = useState(() => Symbol('game'));
  useEffect(() => games.add(self), [self]);
  return games.useAll().at(-1) === self;
}
