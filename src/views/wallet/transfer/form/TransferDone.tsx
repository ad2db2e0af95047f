/*
 * Covers its parent with a backdrop and a centred card that names the receiver and the amount of a
 * finished transfer. It has no button and no timer of its own: it stays for as long as the parent
 * renders it, which the form does while it has a made order.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { Transfer } from '@/api/orderTypes';
import { AnnouncedText } from '@/components/AnnouncedText';
import { DECIMALS } from '@/config/generalConstants';
import { colors, motion, radius, spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { AnimatedView } from '@/platform/AnimatedView';
import purse from '@/static/images_v2/transfer/done.png';
import { FigureRows } from '@/views/wallet/components/FigureRows';

interface TransferDoneProps {
  order: Transfer;
  /**
   * Comes from the kind that the form sends, and is put right after the amount.
   */
  sign: string;
}

/** Lies over the form for a moment after a transfer, where the user has just confirmed it. */
export function TransferDone({ order: { receiver, amount }, sign }: TransferDoneProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.backdrop}>
      <AnimatedView motion={OPENING} style={styles.card}>
        <Image source={purse} style={styles.purse} />
        <AnnouncedText size="heading" weight="strong" tone="action" style={styles.text}>
          {t('tsComplete')}
        </AnnouncedText>
        <View style={styles.rows}>
          <FigureRows
            rows={[
              { label: 'ID', value: receiver },
              { label: t('amount'), value: `${formatNumber(amount, DECIMALS)}${sign}` },
            ]}
          />
        </View>
      </AnimatedView>
    </View>
  );
}

/**
 * The card comes in from transparent and 96 % of its size within motion.usual. Defined outside the
 * component, it is the same object at each render.
 */
const OPENING = { steps: [{ from: { opacity: 0, scale: 0.96 }, to: {}, ms: motion.usual }] };

/**
 * absoluteFill ties the backdrop to the edges of its parent, and zIndex 9 lifts it above siblings
 * that set none. The card takes the full width up to 350, and stays centred on a wider screen.
 */
const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 9,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.side,
    backgroundColor: colors.backdrop,
  },
  card: {
    width: '100%',
    maxWidth: 350,
    alignItems: 'center',
    gap: spacing.block,
    padding: spacing.side,
    borderWidth: 1,
    borderRadius: radius.window,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  purse: { width: 60, height: 60 },
  text: { textAlign: 'center' },
  rows: {
    alignSelf: 'stretch',
    paddingHorizontal: spacing.block,
    borderRadius: radius.control,
    backgroundColor: colors.raised,
  },
});
