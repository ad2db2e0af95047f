/*
 * Shows the game's own terms as one scrolling HTML document under a header with a back button. The
 * HTML is built synchronously by buildTermsHtml on each render, so there is no loading state and
 * nothing that can fail to arrive. Only the header title passes through the translation function.
 * The body is the same English text in every language, which is why it is wrapped in a
 * left-to-right DirectionView whatever the app language is.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackHeader } from '@/components/BackHeader';
import { HtmlText } from '@/components/html/HtmlText';
import { ScreenBackground } from '@/components/ScreenBackground';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { DirectionView } from '@/platform/DirectionView';
import { buildTermsHtml } from './buildTermsHtml';

/** The terms of the game, for those who play it already. They are English for everybody. */
export default function GameTermsScreen({
  navigation,
}: NativeStackScreenProps<Routes, 'GameTermsScreen'>) {
  const { t } = useTranslation();
  // The two insets are used in different places: the top one pads the whole screen, the bottom one
  // goes into the scroll content.
  const { top, bottom } = useSafeAreaInsets();
  // The background comes before the header and the scroll view because later siblings are drawn
  // over earlier ones. Calling buildTermsHtml without an argument picks the paragraph for people
  // who play already. The bottom inset is added to the side spacing inside the content, so with an
  // inset of 34 the last line can be scrolled 34 points further up than without one, while the
  // text still passes through that area during scrolling.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ScreenBackground />
      <BackHeader title={t('Terms')} handelBack={() => navigation.goBack()} />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.side }]}
      >
        <DirectionView direction="ltr">
          <HtmlText html={buildTermsHtml()} />
        </DirectionView>
      </ScrollView>
    </View>
  );
}

/**
 * The flex of the screen gives the scroll view a bounded height, which it needs to scroll. The
 * content uses flexGrow instead, so it fills the view when the text is short and can still become
 * taller than it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: spacing.side },
});
