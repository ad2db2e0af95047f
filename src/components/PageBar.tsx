import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { controlSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import backIcon from '@/static/images/icon/back-arrow.png';
import homeIcon from '@/static/images_v2/corner-home.png';
import { AppText } from './AppText';
import { IconButton } from './IconButton';

interface PageBarProps {
  /** Already translated. */
  title?: string;
  /** The button that leads away from the page, such as `BackArrow`. */
  start?: ReactNode;
  /** One more button. */
  end?: ReactNode;
  /** Of the title. */
  testID?: string;
}

/** A title that can't take a second line when it is too long: a German word, for example, or a user's ID. */
const isOneWord = (title: string) => /^[\p{Script=Latin}\d@]+$/u.test(title);

/** With smaller letters if need be. */
const IN_ONE_LINE = { numberOfLines: 1, adjustsFontSizeToFit: true } as const;

/** The bar at the top of every page outside of the game, as wide as the window. */
export const PageBar = ({ title, start, end, testID }: PageBarProps) => (
  <View style={styles.bar}>
    <View style={styles.side}>{start}</View>
    {title ? (
      <AppText
        accessibilityRole="header"
        testID={testID}
        {...(isOneWord(title) && IN_ONE_LINE)}
        style={styles.title}
      >
        {title}
      </AppText>
    ) : null}
    <View style={[styles.side, styles.end]}>{end}</View>
  </View>
);

interface WayOutProps {
  onPress: () => void;
}

export function BackArrow({ onPress }: WayOutProps) {
  const { t } = useTranslation();
  return <IconButton source={backIcon} {...BACK} mirrors label={t('Back')} onPress={onPress} />;
}

/** Stands in the place of the back arrow on the pages that the tabs open. */
export function HomeButton({ onPress }: WayOutProps) {
  const { t } = useTranslation();
  return <IconButton source={homeIcon} {...HOME} label={t('Home')} onPress={onPress} />;
}

const BACK = { width: 15, height: 27 };
const HOME = { width: 35, height: 35 };

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 55,
    paddingHorizontal: spacing.side,
    zIndex: 9,
  },
  // Both sides are equally wide, so that the title stands in the middle of the page.
  side: { minWidth: controlSize.touch, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  title: {
    flex: 1,
    minWidth: 0,
    marginVertical: spacing.small,
    fontSize: 20,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
  },
});
