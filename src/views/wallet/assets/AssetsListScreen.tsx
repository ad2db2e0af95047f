/*
 * Shows the user's balances as a card of rows under the wallet header. useAssets supplies the
 * balances, their freshness, the refresh actions and the busy state, while assetKinds decides
 * which kinds are listed, in what order, and where a press leads. This component joins the two and
 * holds the exceptions for Land and bKova.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenBackground } from '@/components/ScreenBackground';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { colors, radius, spacing } from '@/config/theme';
import type { WalletAssetKind } from '@/config/walletAssetKinds';
import { useTranslation } from '@/locales/useTranslation';
import { WalletHeader } from '@/views/wallet/components/WalletHeader';
import { AssetRow } from './AssetRow';
import { listedKinds, openAssetScreen } from './assetKinds';
import { useAssets } from './useAssets';

/** What the user has of each asset kind. */
export default function AssetsListScreen() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const assets = useAssets();
  useHideToastOnLeave();

  const renderAssetRow = (kind: WalletAssetKind) => {
    const { id, name } = kind;
    // Reads lKova's balance and freshness but has its own refresh action, whose button stays
    // enabled even when the figure is fresh. No onOpen is passed, so the row can't be pressed.
    if (name === 'Land') {
      // Land is bought with lKova, so this row shows the same balance as that of lKova.
      return (
        <AssetRow
          key={id}
          kind={kind}
          balance={assets.balanceOf('lKova')}
          isFresh={assets.isFresh('lKova')}
          refresh={{ isDisabled: false, start: assets.refreshLand }}
        />
      );
    }
    const balance = assets.balanceOf(name);
    const isFresh = assets.isFresh(name);
    const isBKova = name === 'bKova';
    // Hides the row while the balance is unknown as well as when there is none. The text '0' needs
    // its own check because a non-empty string is truthy.
    if (isBKova && (!balance || balance === '0')) return null;
    // A fresh balance disables its own refresh button, and a stale one enables it. bKova gets no
    // button at all.
    return (
      <AssetRow
        key={id}
        kind={kind}
        balance={balance}
        isFresh={isFresh}
        onOpen={() => openAssetScreen(navigation, kind)}
        refresh={isBKova ? undefined : { isDisabled: isFresh, start: () => assets.refresh(name) }}
      />
    );
  };

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ScreenBackground />
      <WalletHeader text={t('assetsHeader')} />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + spacing.block }]}>
        <View style={styles.card}>{listedKinds(assets.isNonKycUser).map(renderAssetRow)}</View>
      </ScrollView>
      <LoadingModal isLoading={assets.busy} />
    </View>
  );
}

/**
 * The card's hidden overflow clips the top line of the first row, which AssetRow shifts up by one
 * pixel.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { marginTop: '8%', paddingHorizontal: spacing.side },
  card: {
    width: '100%',
    maxWidth: 500,
    alignSelf: 'center',
    paddingHorizontal: spacing.block,
    borderRadius: radius.card,
    overflow: 'hidden',
    backgroundColor: colors.card,
  },
});
