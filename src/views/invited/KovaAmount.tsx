import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { DECIMALS } from '@/config/generalConstants';
import { type colors, fontWeight } from '@/config/theme';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { number_kova_format } from '@/helpers/numbers';
import { DirectionView } from '@/platform/DirectionView';

interface KovaAmountProps {
  /** Shown as 0 when it is negative. */
  amount: number;
  /** The text sizes of the whole part, the fraction and the sign. */
  sizes: readonly [whole: number, fraction: number, sign: number];
  tone?: keyof typeof colors;
}

/** An amount with all its decimals, which are smaller than the rest. */
export function KovaAmount({ amount, sizes, tone = 'text' }: KovaAmountProps) {
  const [whole, fraction] = number_kova_format(Math.max(amount, 0), DECIMALS);
  const [wholeSize, fractionSize, signSize] = sizes;
  return (
    <DirectionView direction="ltr">
      <AppText
        tone={tone}
        numberOfLines={1}
        // An amount must not push aside whose it is.
        maxFontSizeMultiplier={1.2}
        style={[styles.text, { fontSize: wholeSize }]}
      >
        {whole}
        <AppText tone={tone} maxFontSizeMultiplier={1.2} style={{ fontSize: fractionSize }}>
          .{fraction}
        </AppText>
        <AppText tone={tone} maxFontSizeMultiplier={1.2} style={{ fontSize: signSize }}>
          {KOVA_SIGN}
        </AppText>
      </AppText>
    </DirectionView>
  );
}

const styles = StyleSheet.create({ text: { fontWeight: fontWeight.strong } });
