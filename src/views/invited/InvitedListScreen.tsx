import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ComponentProps, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { EmptyNote } from '@/components/EmptyNote';
import { IconButton } from '@/components/IconButton';
import { HomeButton, PageBar } from '@/components/PageBar';
import { Paginator } from '@/components/Paginator';
import { RefreshButton } from '@/components/RefreshButton';
import { ScreenBackground } from '@/components/ScreenBackground';
import { useGoHome } from '@/components/useGoHome';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import type { Routes } from '@/config/routes';
import { EMPTY_MARK } from '@/config/textConstants';
import { colors, fontWeight, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import shareIcon from '@/static/images/invited/share.png';
import { useInvitation } from '@/views/home/useInvitation';
import { LuckyBoxEntry } from '@/views/luckyBox/LuckyBoxEntry';
import { InvitedCounters } from './InvitedCounters';
import { InvitedRow } from './InvitedRow';
import { PAGE_LENGTH, pageOf, totalOf } from './invitedFigures';
import { KovaAmount } from './KovaAmount';
import { useFeatureFlags } from './useFeatureFlags';
import { useInvitedList } from './useInvitedList';

type InvitedListProps = NativeStackScreenProps<Routes, 'InvitedListScreen'>;

/** The users whom this one has invited, and what they bring. */
export function InvitedListScreen({ navigation }: InvitedListProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { list, failure, now, cooldownSeconds, refresh } = useInvitedList();
  const shown = useFeatureFlags();
  const [chosenPage, setPage] = useState(1);
  /** The place of the open row on its page. */
  const [openRow, setOpenRow] = useState<number>();
  const toggleRow = (index: number) => setOpenRow(index === openRow ? undefined : index);
  useHideToastOnLeave();
  const goHome = useGoHome();
  useBackKey(() => {
    goHome();
    return true;
  });

  // A new list may have fewer pages.
  const entries = list ?? [];
  const page = pageOf(entries, chosenPage).length > 0 ? chosenPage : 1;
  const rows = pageOf(entries, page);
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ScreenBackground />
      <PageBar
        start={<HomeButton onPress={goHome} />}
        end={
          <RefreshButton
            label={t('spoken.refreshList')}
            cooldownSeconds={cooldownSeconds}
            onPress={refresh}
          />
        }
      />
      <FlatList
        // A new page begins at its top.
        key={page}
        data={rows}
        keyExtractor={({ userId }) => userId}
        contentContainerStyle={styles.content}
        ListHeaderComponent={<Head list={list} />}
        renderItem={({ item, index }) => (
          <View
            style={[
              styles.row,
              index === 0 && styles.first,
              index === rows.length - 1 && styles.last,
            ]}
          >
            <InvitedRow
              entry={item}
              now={now}
              isOpen={index === openRow}
              onPress={shown.details ? () => toggleRow(index) : undefined}
              hasAmount={shown.amounts}
            />
          </View>
        )}
        ListFooterComponent={
          <View style={styles.footer}>
            {!list && <EmptyNote isKnown={false} failure={failure} />}
            {(list || failure) && <LuckyBoxEntry navigation={navigation} />}
          </View>
        }
      />
      {entries.length > PAGE_LENGTH && (
        <Paginator
          key={entries.length}
          total={entries.length}
          limit={PAGE_LENGTH}
          max={5}
          active={page}
          receiver={setPage}
        />
      )}
      {shown.total && <Total list={list} />}
    </View>
  );
}

type PartProps = ComponentProps<typeof InvitedCounters>;

function Head({ list }: PartProps) {
  const { t } = useTranslation();
  const invite = useInvitation();
  return (
    <View style={styles.head}>
      <View style={styles.titleLine}>
        <View style={styles.balance} />
        <AppText
          accessibilityRole="header"
          numberOfLines={2}
          maxFontSizeMultiplier={1.2}
          style={styles.title}
        >
          {t('Invited_List')}
        </AppText>
        <IconButton source={shareIcon} {...SHARE} label={t('Share')} onPress={invite} />
      </View>
      <InvitedCounters list={list} />
    </View>
  );
}

function Total({ list }: PartProps) {
  const { t } = useTranslation();
  return (
    <View testID="invitedTotal" style={styles.total}>
      <AppText tone="quiet">{t('Total')}</AppText>
      {list ? (
        <KovaAmount amount={totalOf(list)} sizes={TOTAL_SIZES} tone="coin" />
      ) : (
        <AppText tone="quiet">{EMPTY_MARK}</AppText>
      )}
    </View>
  );
}

const SHARE = { width: 90, height: 40 };
const TOTAL_SIZES = [20, 13, 22] as const;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: spacing.side },
  head: { gap: spacing.block, marginBottom: spacing.block },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  // As wide as the share button, so that the title stands in the middle. A long title takes this room.
  balance: { width: SHARE.width, flexShrink: 1 },
  title: {
    flexGrow: 1,
    flexShrink: 0,
    maxWidth: '62%',
    fontSize: 20,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
  },
  row: { borderTopWidth: 1, borderTopColor: colors.line, backgroundColor: colors.card },
  first: {
    borderTopWidth: 0,
    borderTopStartRadius: radius.card,
    borderTopEndRadius: radius.card,
  },
  last: { borderBottomStartRadius: radius.card, borderBottomEndRadius: radius.card },
  footer: { alignItems: 'center' },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: spacing.side,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.card,
  },
});
