import type { PropsWithChildren } from 'react';
import { ImageBackground, type ScaledSize, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { useTranslation } from '@/locales/useTranslation';
import { kycActionImages } from '../kycActionImages';
import { kycTextStyles } from '../styles/kycTextStyles';

/** The height at which a document is framed and shown afterwards. On low windows it leaves room. */
export const documentHeight = ({ height }: ScaledSize): number => Math.min(471, height * 0.62);

/** A document is wider than the phone, so it stands on its side: its top is at the left. */
export function DocumentFrame({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const styles = stylesFor(useWindowDimensions());
  return (
    <View style={styles.row}>
      <Strip hint={t('upper_end')} />
      <View style={styles.cameraSide}>{children}</View>
      <Strip hint={t('lower_end')} />
    </View>
  );
}

function Strip({ hint }: { hint: string }) {
  const styles = stylesFor(useWindowDimensions());
  return (
    <ImageBackground source={kycActionImages.frame} style={styles.styleFrame}>
      <AppText maxFontSizeMultiplier={1} style={[kycTextStyles.h2, styles.textFrame]}>
        {hint}
      </AppText>
    </ImageBackground>
  );
}

const stylesFor = sizedStyles((window: ScaledSize) => {
  const height = documentHeight(window);
  return {
    // The sides must not change places where reading runs from right to left.
    row: { flexDirection: 'row', direction: 'ltr', height },
    styleFrame: {
      width: window.width / 8,
      height,
      alignItems: 'center',
      justifyContent: 'center',
    },
    cameraSide: { flex: 1 },
    // As long as the strip, since a second line would stand beside it.
    textFrame: { width: height, transform: [{ rotate: '-90deg' }] },
  };
});
