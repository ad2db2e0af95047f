import { useEffect, useState } from 'react';
import type { Layer } from './useLoadedLayers';

const loaded = new Set<string>();

async function load(address: string): Promise<void> {
  if (loaded.has(address)) return;
  const picture = new Image();
  picture.src = address;
  // One that can't be loaded doesn't hold back the others.
  await picture.decode().catch(() => undefined);
  loaded.add(address);
}

const addressesOf = (layers: readonly Layer[]): string[] =>
  layers.flatMap(([, picture]) =>
    typeof picture === 'object' && 'uri' in picture && picture.uri ? [picture.uri] : [],
  );

/**
 * Gives the layers once all of them are loaded, so that a figure never appears in parts on a slow line. Until
 * then it gives the layers before them, if there are any.
 */
export function useLoadedLayers(layers: readonly Layer[]): readonly Layer[] | undefined {
  const [last, setLast] = useState<readonly Layer[]>();
  const addresses = addressesOf(layers).join(' ');

  // No `useEffectEvent` here: React never renews one in a `memo` component, so it would show the first layers again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same addresses are the same layers.
  useEffect(() => {
    let isCurrent = true;
    Promise.all(addresses.split(' ').map(load)).then(() => {
      if (isCurrent) setLast(layers);
    });
    return () => {
      isCurrent = false;
    };
  }, [addresses]);
  return addressesOf(layers).every((address) => loaded.has(address)) ? layers : last;
}
