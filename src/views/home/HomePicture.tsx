import type { NavigationProp } from '@react-navigation/native';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import type { Routes } from '@/config/routes';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import home from '@/static/images/home/icon-home.png';
import orbits from '@/static/images/home/orbits.png';
import waiting from '@/static/images/home/waiting.png';

interface HomePictureProps {
  navigation: NavigationProp<Routes>;
  isNonKycUser: boolean;
  /** Whether the user waits for the identity verification. */
  isWaiting: boolean;
}

/** On lower windows the picture stands higher, or the world at the foot of the page would cover it. */
const TALL_WINDOW = 700;

/** The page behind the picture, for users who have no other way there. */
function linkFor(isNonKycUser: boolean, isWaiting: boolean) {
  if (isNonKycUser) return { label: 'Profile', route: 'Profile' } as const;
  if (isWaiting) return { label: 'processing', route: 'DrawerKycDirectWithdraw' } as const;
  return undefined;
}

/** The middle of the page, which leads on for some users. */
export function HomePicture({ navigation, isNonKycUser, isWaiting }: HomePictureProps) {
  const { t } = useTranslation();
  const isTall = useWindowDimensions().height >= TALL_WINDOW;
  const picture = <Image source={isWaiting ? waiting : home} style={styles.picture} />;
  const link = linkFor(isNonKycUser, isWaiting);
  return (
    <View style={[styles.area, isTall ? styles.lower : styles.higher]}>
      <View pointerEvents="none" style={styles.orbits}>
        <Image source={orbits} style={styles.orbitsPicture} />
      </View>
      {link ? (
        <PressArea onPress={() => navigation.navigate(link.route)}>
          {picture}
          <AppText size="small" weight="strong" style={styles.sign}>
            {t(link.label)}
          </AppText>
        </PressArea>
      ) : (
        picture
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 5, alignItems: 'center', justifyContent: 'center' },
  lower: { marginTop: 20 },
  higher: { marginBottom: 90 },
  picture: { width: 130, height: 130 },
  // Hangs on the island, so that it needs no room of its own on low windows.
  sign: {
    marginTop: -28,
    paddingVertical: spacing.hair,
    paddingHorizontal: spacing.block,
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors.line,
    backgroundColor: colors.raised,
  },
  // They reach above the page's buttons.
  orbits: { position: 'absolute' },
  orbitsPicture: { width: 380, height: 380 },
});
