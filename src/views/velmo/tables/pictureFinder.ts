import type { ImageSourcePropType } from 'react-native';

/**
 * Finds a picture by a name that is made from an id. A missing one throws when the table loads, and
 * not later on a screen.
 */
export const pictureFinder =
  (pictures: Readonly<Record<string, ImageSourcePropType>>) => (name: string) => {
    const found = pictures[name];
    if (!found) throw new Error(`There is no picture "${name}".`);
    return found;
  };
