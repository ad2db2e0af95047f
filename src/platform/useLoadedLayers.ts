import type { ImageSourcePropType } from 'react-native';

/** A picture that lies over others, with a name to tell them apart. */
export type Layer = readonly [name: string, picture: ImageSourcePropType];

/** Gives the layers once all of them can be drawn. On a phone they are packaged with the app. */
export const useLoadedLayers = (layers: readonly Layer[]): readonly Layer[] | undefined => layers;
