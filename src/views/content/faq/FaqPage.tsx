import type { NavigationProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { failureText } from '@/api/failures';
import { SectionSpinner } from '@/components/LoadingSpinner';
import { ScreenBackground } from '@/components/ScreenBackground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import type { Routes } from '@/config/routes';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { DirectionView } from '@/platform/DirectionView';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { FaqItem } from './FaqItem';
import { loadFaq } from './faqContent';
import type { FaqList } from './faqList';

/** Questions about the app. One answer is open at a time. */
export default function FaqPage(props: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const list = useFaq();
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

const RETRY_MS = 3000;

/** The questions in the app's language. */
function useFaq(): FaqList | undefined {
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ setting }) => setting.language);
  const [list, setList] = useState<FaqList>();
  useEffect(() => {
    let isCurrent = true;
    const load = (): Promise<unknown> =>
      loadFaq(language).then(
        (loaded) => isCurrent && setList(loaded),
        (error) => {
          if (!isCurrent) return;
          showMessage(dispatch, failureText(error));
          setTimeout(() => isCurrent && load(), RETRY_MS);
        },
      );
    load();
    return () => {
      isCurrent = false;
    };
  }, [dispatch, language]);
  return list;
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
