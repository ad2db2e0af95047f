import { FlatList, Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { DECIMALS } from '@/config/generalConstants';
import { colors, fontSize, radius, spacing } from '@/config/theme';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { formatNumber } from '@/helpers/numbers';
import { timeText } from '@/helpers/time/times';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import close from '@/static/images_v2/transfer/close.png';
import received from '@/static/images_v2/transfer/received.png';
import sent from '@/static/images_v2/transfer/sent.png';
import type { CKovaTxDayRow, CKovaTxDetail } from './buildCKovaTxDetail';

interface CKovaTxDetailModalProps {
  showDetails: boolean;
  setShowDetails: (shows: boolean) => void;
  item: CKovaTxDetail;
}

/** The columns have no room for larger texts on a narrow phone. */
const MAX_FONT_SCALE = 1.2;

/** The days that a settlement has paid for. Only its close button closes it. */
export function CKovaTxDetailModal({ showDetails, setShowDetails, item }: CKovaTxDetailModalProps) {
  const { t } = useTranslation();
  return (
    <ModalWindow visible={showDetails}>
      <View style={styles.backdrop}>
        <View accessibilityViewIsModal testID="settlement" style={styles.window}>
          <View style={styles.bar}>
            <AppText accessibilityRole="header" size="heading" weight="strong">
              {t('detailsTab')}
            </AppText>
            <IconButton
              source={close}
              width={22}
              height={22}
              label={t('Close')}
              onPress={() => setShowDetails(false)}
            />
          </View>
          <View style={styles.body}>
            <Head item={item} />
            <FlatList
              data={item.detailsDataList}
              keyExtractor={({ date }) => String(date)}
              renderItem={({ item: day, index }) => <Day day={day} place={index + 1} />}
              showsVerticalScrollIndicator={false}
            />
          </View>
        </View>
      </View>
    </ModalWindow>
  );
}

const Head = ({ item }: { item: CKovaTxDetail }) => (
  <View style={styles.head}>
    <Image source={item.detailType === 'to' ? sent : received} style={styles.icon} />
    <View style={styles.side}>
      <AppText size="heading" weight="bold">
        {item.detailsId}
      </AppText>
      <AppText size="small" tone="quiet">
        {item.detailMemo}
      </AppText>
    </View>
    <View style={styles.sum}>
      <AppText size="small" tone="quiet" maxFontSizeMultiplier={MAX_FONT_SCALE}>
        {timeText(item.detailCreated)}
      </AppText>
      <AppText weight="bold" maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.amount}>
        {formatNumber(item.detailAmount, DECIMALS)}
        {KOVA_SIGN}
      </AppText>
    </View>
  </View>
);

const Day = ({ day, place }: { day: CKovaTxDayRow; place: number }) => (
  <View style={styles.day}>
    <AppText size="small" weight="bold" maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.place}>
      {place}
    </AppText>
    <AppText weight="bold" maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.dayAmount}>
      +{formatNumber(day.potaAmount, DECIMALS)}
      {KOVA_SIGN}
    </AppText>
    <AppText size="small" weight="bold" maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.land}>
      {formatNumber(day.landCount)} land
    </AppText>
    <AppText size="small" tone="quiet" maxFontSizeMultiplier={MAX_FONT_SCALE}>
      {day.potaDate}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: spacing.side,
    backgroundColor: colors.backdrop,
  },
  window: {
    maxHeight: '90%',
    borderWidth: 1,
    borderRadius: radius.window,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.side,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  body: { flexShrink: 1, paddingHorizontal: spacing.side },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.small,
    paddingVertical: spacing.block,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  icon: { flex: 1, height: 20, maxWidth: 20, resizeMode: 'contain' },
  side: { flex: 7 },
  sum: { flex: 6, alignItems: 'flex-end' },
  amount: { fontSize: fontSize.heading },
  day: { flexDirection: 'row', alignItems: 'center', minHeight: 46, gap: spacing.small },
  place: { minWidth: 20 },
  dayAmount: { flex: 1, fontSize: 15 },
  land: { minWidth: fontSize.body * 4 },
});
