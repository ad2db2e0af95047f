import type { ImageSourcePropType } from 'react-native';

/** Finds pictures by names that are put together from ids. A table without one of them can't load. */
export const pictureFinder =
  (pictures: Readonly<Record<string, ImageSourcePropType>>) => (name: string) => {
    const found = pictures[name];
    if (!found) throw new Error(`There is no picture "${name}".`);
    return found;
  };
