/*
 * Draws one line of the assets list: picture, name, amount and translated description, with a
 * refresh button at the end. The row keeps no state and fetches nothing; the balance, its
 * freshness and both actions come from the parent. A stale balance differs from a fresh one only
 * by colour, and an undefined one is turned into the empty mark by formatAssetAmount.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { PressArea } from '@/components/PressArea';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import type { WalletAssetKind } from '@/config/walletAssetKinds';
import { useTranslation } from '@/locales/useTranslation';
import { alignEnd } from '@/platform/alignText';
import disabledIcon from '@/static/images/disable.png';
import refreshIcon from '@/static/images_v2/wallet/refresh.png';
import { KindPicture } from '@/views/wallet/components/KindPicture';
import { formatAssetAmount } from './assetKinds';

interface AssetRowProps {
  kind: WalletAssetKind;
  /** Undefined while it isn't known. */
  balance: string | undefined;
  /** Whether the balance is of this visit. Older ones have the quiet colour. */
  isFresh: boolean;
  /**
   * Without it the press area is disabled, as for Land, which has no page to open. The refresh
   * button lies outside that area and works regardless.
   */
  onOpen?: () => void;
  /** Without it there is no refresh button. */
  refresh?: { isDisabled: boolean; start: () => void };
}

/** An asset kind with its balance. */
export function AssetRow({ kind: { name }, balance, isFresh, onOpen, refresh }: AssetRowProps) {
  // The kind's name also forms the test ID and the translation key, so a new kind needs a text
  // under assets.
  const { t } = useTranslation();
  return (
    <View testID={`asset${name}`} style={styles.row}>
      <PressArea disabled={!onOpen} onPress={onOpen} style={styles.content}>
        <KindPicture kind={name} size={35} />
        <View style={styles.texts}>
          <View style={styles.figures}>
            <AppText style={styles.name}>{name}</AppText>
            <AppText
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.amount, !isFresh && styles.known]}
            >
              {formatAssetAmount(name, balance)}
            </AppText>
          </View>
          <AppText size="tiny" tone="quiet">
            {t(`assets.${name}`)}
          </AppText>
        </View>
      </PressArea>
      {refresh ? (
        <IconButton
          source={refresh.isDisabled ? disabledIcon : refreshIcon}
          {...REFRESH}
          label={t('spoken.refresh', { name })}
          disabled={refresh.isDisabled}
          onPress={refresh.start}
        />
      ) : (
        <View style={REFRESH} />
      )}
    </View>
  );
}

/**
 * Used in two ways, as props spread onto the button and as the style of the empty view that
 * replaces it. The equal width keeps the amounts of rows with and without a button in one column,
 * so only keys valid for both belong here.
 */
const REFRESH = { width: 50, height: 30 };

/**
 * The amount takes the width left beside the name, and its text shrinks on its single line when a
 * long figure doesn't fit.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: spacing.hair,
    // The first row's line lies above the card, where it is cut off.
    top: -1,
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  content: { flex: 1, flexDirection: 'row', justifyContent: 'flex-start', gap: 5 },
  texts: { flex: 1 },
  figures: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { fontSize: fontSize.small, fontWeight: fontWeight.strong },
  amount: { ...alignEnd, flex: 1, fontSize: 20, fontWeight: fontWeight.strong },
  known: { color: colors.quiet },
});
