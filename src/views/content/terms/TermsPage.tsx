/*
 * Shows the terms of use in a scroll view, or a spinner for as long as useTerms gives nothing. The
 * text and its reading direction come from one object, so a right-to-left translation is not laid
 * out with the direction of another text. Background and header stand outside that choice, so they
 * are there during loading too.
 */
import type { NavigationProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HtmlText } from '@/components/html/HtmlText';
import { SectionSpinner } from '@/components/LoadingSpinner';
import { ScreenBackground } from '@/components/ScreenBackground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { DirectionView } from '@/platform/DirectionView';
import { useTerms } from './useTerms';

/** The terms of use, to be read again after the registration. */
export default function TermsPage(props: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  // Only the top inset is read here. The space below the text is the fixed bottom padding of the
  // content style.
  const { top } = useSafeAreaInsets();
  // Falsy until there is a text to show, and the check below relies on that. Both html and
  // direction are read without further tests once it is set.
  const terms = useTerms();
  // The direction is taken from the loaded terms and not from the app language, because a language
  // without terms of its own gets the English text, which runs from left to right. The header
  // receives the whole props object, not just the navigation.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScreenBackground />
      <ScreenHeader props={props} nonekova={t('Terms')} />
      {terms ? (
        <ScrollView contentContainerStyle={styles.content}>
          <DirectionView direction={terms.direction} style={styles.document}>
            <HtmlText html={terms.html} />
          </DirectionView>
        </ScrollView>
      ) : (
        <SectionSpinner />
      )}
    </View>
  );
}

/**
 * The text stands in from the screen edge by the margin plus the padding, that is spacing.medium +
 * spacing.side - 10 on each side. The subtraction needs a spacing.side of at least 10, or the
 * padding becomes negative.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 30 },
  document: { margin: spacing.medium, paddingHorizontal: spacing.side - 10 },
});
