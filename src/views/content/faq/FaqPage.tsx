import type { NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SectionSpinner } from '@/components/LoadingSpinner';
import { ScreenBackground } from '@/components/ScreenBackground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import { useFetched } from '@/components/useFetched';
import type { Routes } from '@/config/routes';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { DirectionView } from '@/platform/DirectionView';
import { useAppSelector } from '@/store';
import { FaqItem } from './FaqItem';
import { loadFaq } from './faqContent';

/** Questions about the app. One answer is open at a time. */
export default function FaqPage(props: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const language = useAppSelector(({ setting }) => setting.language);
  const { answer: list } = useFetched(language, () => loadFaq(language));
  const [openId, setOpenId] = useState<string>();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScreenBackground />
      <ScreenHeader props={props} nonekova={t('FAQ')} />
      {/* No language that runs from the right has questions of its own: it shows the English ones. */}
      {list ? (
        <ScrollView style={styles.list}>
          <DirectionView direction="ltr" style={styles.entries}>
            {list.map(({ _id, title, content }) => (
              <FaqItem
                key={_id}
                title={title}
                content={content}
                isOpen={_id === openId}
                onPress={() => setOpenId(_id === openId ? undefined : _id)}
              />
            ))}
          </DirectionView>
        </ScrollView>
      ) : (
        <SectionSpinner />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: {
    flex: 1,
    marginHorizontal: spacing.side,
    marginTop: spacing.medium,
    marginBottom: 30,
    borderRadius: radius.card,
  },
  entries: { overflow: 'hidden', backgroundColor: colors.card },
});
