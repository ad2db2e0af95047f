import { useEffect } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { markNoticesSeen } from '@/api/notices/fetchNotices';
import { AppText } from '@/components/AppText';
import { closeNoticeIcon, noticeIcon } from '@/components/commonIcons';
import { HtmlText } from '@/components/html/HtmlText';
import { PressArea } from '@/components/PressArea';
import { colors, fontSize, fontWeight, radius, spacing } from '@/config/theme';
import type { NoticeRow } from '@/database';
import { dateText } from '@/helpers/time/times';
import { useTranslation } from '@/locales/useTranslation';
import { cssBackground } from '@/platform/cssBackground';
import { ModalWindow } from '@/platform/ModalWindow';
import { useTurn } from '@/platform/openWindows';
import { useAppSelector } from '@/store';
import { Backdrop } from '@/views/velmo/components/Backdrop';
import { useGameMetrics } from '@/views/velmo/components/gameLayout';
import { WindowTitle } from '@/views/velmo/components/WindowTitle';
import { useGameNotices } from './useGameNotices';

interface GameNoticesModalProps {
  status: boolean;
  setModalNotice: (isOpen: boolean) => void;
}

/** Shows what the service tells all players, the newest first. */
export function GameNoticesModal({ status, setModalNotice }: GameNoticesModalProps) {
  const { width, height } = useGameMetrics();
  const size = { width: 0.9 * width, maxHeight: Math.min(680, 0.85 * height) };
  const { t } = useTranslation();
  const language = useAppSelector((state) => state.setting.language);
  const [notices] = useGameNotices(language);
  // The store may still hold the news of an earlier fetch, before this one has brought the list.
  const isShown = useTurn(status && notices.length > 0);
  useEffect(() => {
    if (isShown) markNoticesSeen();
  }, [isShown]);
  return (
    <ModalWindow visible={isShown}>
      <Backdrop>
        <View style={[styles.window, size, night]}>
          <View style={styles.header}>
            <Image source={noticeIcon} style={styles.noticeIcon} />
            <WindowTitle style={styles.title}>{t('Notice')}</WindowTitle>
            <PressArea
              accessibilityLabel={t('Close')}
              testID="closeNotices"
              onPress={() => setModalNotice(false)}
              style={styles.close}
            >
              <Image source={closeNoticeIcon} style={styles.cross} />
            </PressArea>
          </View>
          <FlatList
            data={notices}
            keyExtractor={({ timestamp }, at) => `${timestamp}_${at}`}
            renderItem={({ item }) => <Notice notice={item} />}
            ItemSeparatorComponent={Line}
          />
        </View>
      </Backdrop>
    </ModalWindow>
  );
}

const Notice = ({ notice: { timestamp, title, content } }: { notice: NoticeRow }) => (
  <View style={styles.notice}>
    <AppText style={styles.date}>{dateText(timestamp)}</AppText>
    <HtmlText html={title} textStyle={styles.noticeTitle} />
    <HtmlText html={content} textStyle={styles.content} />
  </View>
);

const Line = () => <View style={styles.line} />;

const night = cssBackground([
  `linear-gradient(160deg, ${colors.line} 0%, ${colors.raised} 30%, ${colors.card} 65%, ${colors.ground} 100%)`,
]);

const EDGE = 15;
/** The area around the cross is larger than the cross, but the cross keeps its place. */
const AROUND_CROSS = 12;

const styles = StyleSheet.create({
  window: {
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.window,
    backgroundColor: colors.card,
  },
  header: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: EDGE,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  noticeIcon: { width: 22, height: 14, resizeMode: 'contain' },
  title: { flex: 1, fontSize: 19 },
  close: { marginEnd: EDGE - AROUND_CROSS, minWidth: 0, minHeight: 0, padding: AROUND_CROSS },
  cross: { width: 10, height: 10 },
  notice: { padding: EDGE },
  date: { fontSize: 10, color: colors.quiet },
  noticeTitle: { marginBottom: spacing.hair, fontWeight: fontWeight.strong },
  content: { marginBottom: 0, fontSize: fontSize.small, lineHeight: 20, color: colors.quiet },
  line: { height: 1, backgroundColor: colors.line },
});
