import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  Image,
  ImageBackground,
  type ScaledSize,
  ScrollView,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { HomeButton, PageBar } from '@/components/PageBar';
import { PressArea } from '@/components/PressArea';
import { useCoinDataCache } from '@/components/ScreenHeader/useCoinDataCache';
import { sizedStyles } from '@/components/sizedStyles';
import { useGoHome } from '@/components/useGoHome';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { useUserKind } from '@/components/useUserKind';
import type { Routes } from '@/config/routes';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import backdrop from '@/static/images_v2/wallet/backdrop.png';
import purse from '@/static/images_v2/wallet/purse.png';
import { walletFunctions } from './walletFunctions';

type WalletHomeProps = NativeStackScreenProps<Routes, 'WalletHomeScreen'>;

/** The wallet's menu. */
export default function WalletHomeScreen({ navigation }: WalletHomeProps) {
  const styles = stylesFor(useWindowDimensions());
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { isNonKycUser = false } = useUserKind();
  useCoinDataCache();
  useHideToastOnLeave();
  const goHome = useGoHome();
  useBackKey(() => {
    goHome();
    return true;
  });

  return (
    <ImageBackground
      source={backdrop}
      imageStyle={styles.backdrop}
      style={[styles.screen, { paddingTop: top }]}
    >
      <View style={styles.head}>
        <PageBar start={<HomeButton onPress={goHome} />} />
        <View style={styles.stage}>
          <Image source={purse} style={styles.purse} />
        </View>
      </View>
      <ScrollView style={styles.entry} contentContainerStyle={styles.functions}>
        {walletFunctions(isNonKycUser).map(({ icon, label, opens, isMain }) => (
          <PressArea
            key={label}
            disabled={!opens}
            onPress={() => opens && navigation.navigate(opens)}
            style={[styles.functionBg, !opens && styles.functionDisable]}
          >
            <Image source={icon} style={styles.functionImg} />
            <View style={styles.functionLabel}>
              <AppText
                numberOfLines={1}
                adjustsFontSizeToFit
                maxFontSizeMultiplier={1.2}
                tone={isMain ? 'onAction' : 'text'}
                style={styles.functionTxt}
              >
                {messageText(t, label)}
              </AppText>
            </View>
          </PressArea>
        ))}
      </ScrollView>
    </ImageBackground>
  );
}

const SIDE = 20;

const stylesFor = sizedStyles(({ width }: ScaledSize) => {
  // Three of them fit into a row, also on narrow phones.
  const tile = Math.min(100, (width - 2 * SIDE) / 3 - 10);
  return {
    screen: { flex: 1, backgroundColor: colors.ground },
    // Without sizes of its own, a picture keeps those of its file.
    backdrop: { width: 'auto', height: 'auto', resizeMode: 'cover' },
    head: { flex: 1 },
    stage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    purse: { width: 130, height: '100%', maxHeight: 130, resizeMode: 'contain' },
    entry: { flexGrow: 2, flexBasis: 0 },
    functions: { flexDirection: 'row', flexWrap: 'wrap', padding: SIDE },
    functionBg: { width: '33.3%', alignItems: 'center', paddingVertical: spacing.small },
    functionDisable: { opacity: 0.3 },
    functionImg: { width: tile, height: tile },
    // High enough for the letters of all languages.
    functionLabel: {
      position: 'absolute',
      top: spacing.small + 0.62 * tile,
      width: 0.92 * tile,
      height: 0.35 * tile,
      justifyContent: 'center',
    },
    functionTxt: { fontSize: fontSize.body, fontWeight: fontWeight.strong, textAlign: 'center' },
  };
});
