/*
 * Shows the whitepaper with its header, a button for the chapter and the text of that chapter in
 * the app's language. The page holds the two pieces of state that its parts share, the chapter and
 * whether the list is open, and passes them down together with the functions that change them.
 * While the list is open, it lies over the text, which stays mounted but inert. Choosing a chapter
 * changes the text and closes the list in one step.
 */
import type { NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenBackground } from '@/components/ScreenBackground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import type { Routes } from '@/config/routes';
import { useTranslation } from '@/locales/useTranslation';
import { InertView } from '@/platform/InertView';
import { useAppSelector } from '@/store';
import { ChapterButton, ChapterList } from './ChapterChooser';
import { bodyIn } from './whitepaperBodies';

/** What the coin and the apps around it are meant for, to be read chapter by chapter. */
export default function WhitepaperPage(props: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // The name needs its capital letter, because JSX would take a lower-case one for a built-in
  // element. The chapter is kept in this page and not in the body, so the reader stays in the same
  // chapter when the language changes.
  const Body = bodyIn(useAppSelector(({ setting }) => setting.language));
  // Counts from 1, as the body and the chooser expect. Both subtract 1 to get a position in their
  // arrays.
  const [selectedChapter, setSelectedChapter] = useState(1);
  const [isListOpen, setIsListOpen] = useState(false);

  // ChapterList relies on this to close it after a choice. Choosing the chapter that is already on
  // view closes it as well.
  const selectChapter = (chapter: number) => {
    setSelectedChapter(chapter);
    setIsListOpen(false);
  };
  // Just the text is inert while the list is open. The button stands outside, so a second press
  // can close the list. The list comes after the text in the same parent and is therefore drawn
  // over it, and the ScrollView is not unmounted, which would lose its scroll position.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScreenBackground />
      <ScreenHeader props={props} nonekova={t('WhitePaper')} />
      <ChapterButton
        selectedChapter={selectedChapter}
        isOpen={isListOpen}
        onPress={() => setIsListOpen(!isListOpen)}
      />
      <View style={styles.page}>
        <InertView isInert={isListOpen} style={styles.page}>
          <ScrollView contentContainerStyle={styles.text}>
            <Body activePicker={selectedChapter} />
          </ScrollView>
        </InertView>
        {isListOpen && (
          <ChapterList
            selectedChapter={selectedChapter}
            selectChapter={selectChapter}
            close={() => setIsListOpen(false)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  text: { flexGrow: 1 },
});
