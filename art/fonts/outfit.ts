/** Paths inside the package `@expo-google-fonts/outfit`. */
const files = {
  400: '400Regular/Outfit_400Regular.ttf',
  600: '600SemiBold/Outfit_600SemiBold.ttf',
  700: '700Bold/Outfit_700Bold.ttf',
} as const;

/**
 * Follows the keys of `files`, so a new weight there also requires an entry in `pens`.
 */
export type Weight = keyof typeof files;

export const outfitFile = (weight: Weight) =>
  require.resolve(`@expo-google-fonts/outfit/${files[weight]}`);
