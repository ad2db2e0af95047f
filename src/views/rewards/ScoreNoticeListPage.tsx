/*
 * Lists notices below a header with an icon, a title and a close button that goes back one page.
 * The notices come in as a prop and are drawn in the order given, each with its date, title and
 * content. The page keeps no state of its own.
 */
import type { NavigationProp } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { closeNoticeIcon, noticeIcon } from '@/components/commonIcons';
import { HtmlText } from '@/components/html/HtmlText';
import { IconButton } from '@/components/IconButton';
import { ScreenBackground } from '@/components/ScreenBackground';
import type { Routes } from '@/config/routes';
import { colors, fontWeight } from '@/config/theme';
import { dateText } from '@/helpers/time/times';
import { useTranslation } from '@/locales/useTranslation';

/**
 * One entry of the list. Its title and content both go through HtmlText, so markup in them is
 * rendered and not shown as text.
 */
interface ScoreNotice {
  /** In ms, perhaps as a text. */
  timestamp: number | string;
  /** HTML, like the content. */
  title: string;
  content: string;
}

interface ScoreNoticeListProps {
  navigation: NavigationProp<Routes>;
  /** No service sends any yet, so the page has nothing below its header. */
  notices?: readonly ScoreNotice[];
}

/** Notices about the attendance score. */
export default function ScoreNoticeListPage({ navigation, notices = [] }: ScoreNoticeListProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // Number accepts both forms of the timestamp. The place in the list makes keys unique: two
  // notices at 1000 get 1000_0 and 1000_1. A notice put in front shifts the places, so the later
  // entries get new keys and are mounted afresh.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScreenBackground lit />
      <View style={styles.header}>
        <Image source={noticeIcon} style={styles.icon} />
        <AppText accessibilityRole="header" style={styles.hearderTitle}>
          {t('Attendance_Score')}
        </AppText>
        <IconButton
          source={closeNoticeIcon}
          {...CLOSE}
          label={t('Close')}
          onPress={() => navigation.goBack()}
        />
      </View>
      <ScrollView contentContainerStyle={styles.list}>
        {notices.map(({ timestamp, title, content }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two notices can have the same time.
          <View key={`${timestamp}_${place}`} style={styles.itemWrap}>
            <AppText style={styles.itemDatetime}>{dateText(Number(timestamp))}</AppText>
            <HtmlText html={title} />
            <HtmlText html={content} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const CLOSE = { width: 10, height: 10 };

/**
 * The title takes the width that the icon and the close button leave, and is centred within that
 * rest rather than on the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', height: 50, paddingHorizontal: 15 },
  icon: { width: 22, height: 14 },
  hearderTitle: { flex: 1, fontSize: 19, fontWeight: fontWeight.strong, textAlign: 'center' },
  list: { flexGrow: 1 },
  itemWrap: {
    marginHorizontal: 30,
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  itemDatetime: { fontSize: 10, color: colors.quiet },
});
