import type { PropsWithChildren } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { useTranslation } from '@/locales/useTranslation';
import { kycActionImages } from '../kycActionImages';
import { kycTextStyles } from '../styles/kycTextStyles';

/** The height at which a document is framed and shown afterwards. On low windows it leaves room. */
export const DOCUMENT_HEIGHT = Math.min(471, kycTextStyles.heightScreen * 0.62);

/** A document is wider than the phone, so it stands on its side: its top is at the left. */
export function DocumentFrame({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Strip hint={t('upper_end')} />
      <View style={styles.cameraSide}>{children}</View>
      <Strip hint={t('lower_end')} />
    </View>
  );
}

const Strip = ({ hint }: { hint: string }) => (
  <ImageBackground source={kycActionImages.frame} style={styles.styleFrame}>
    <AppText maxFontSizeMultiplier={1} style={[kycTextStyles.h2, styles.textFrame]}>
      {hint}
    </AppText>
  </ImageBackground>
);

const WIDTH = kycTextStyles.widthScreen;

const styles = StyleSheet.create({
  // The sides must not change places where reading runs from right to left.
  row: { flexDirection: 'row', direction: 'ltr', height: DOCUMENT_HEIGHT },
  styleFrame: {
    width: WIDTH / 8,
    height: DOCUMENT_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cameraSide: { flex: 1 },
  // As long as the strip, since a second line would stand beside it.
  textFrame: { width: DOCUMENT_HEIGHT, transform: [{ rotate: '-90deg' }] },
});
