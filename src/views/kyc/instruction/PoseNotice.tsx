import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { colors, fontSize, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import iconClose from '@/static/kycAction/iconClose.png';
import imgNotice from '@/static/kycAction/imgNotice.png';
import { KycFilledButton } from '../components/KycButtons';
import { kycTextStyles } from '../styles/kycTextStyles';

/** Most refused photos show a wrong pose, so this is said before anything else. */
export function PoseNotice({ isOpen, close }: { isOpen: boolean; close: () => void }) {
  const { t } = useTranslation();
  return (
    <ModalWindow visible={isOpen} onRequestClose={close}>
      <View style={styles.backdrop}>
        <View accessibilityViewIsModal style={styles.card}>
          <View style={styles.close}>
            <IconButton
              source={iconClose}
              width={24}
              height={24}
              label={t('Close')}
              onPress={close}
            />
          </View>
          <AppText accessibilityRole="header" style={kycTextStyles.h2}>
            {t('important_notice')}
          </AppText>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            <Image source={imgNotice} style={styles.picture} />
            <AppText style={styles.headline}>{`"${t('becareful')}"`}</AppText>
            <AppText style={[kycTextStyles.styleText, styles.line]}>{t('contentNotice1')}</AppText>
            <AppText style={[kycTextStyles.styleTextBold, styles.line]}>
              {t('contentNotice2')}
            </AppText>
          </ScrollView>
          <KycFilledButton title={t('got_it')} onPress={close} />
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backdrop,
  },
  card: {
    width: kycTextStyles.widthScreen - 32,
    maxHeight: kycTextStyles.heightScreen * 0.9,
    alignItems: 'center',
    gap: spacing.block,
    padding: spacing.side,
    paddingTop: spacing.section,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 22,
    backgroundColor: colors.card,
  },
  close: { position: 'absolute', top: spacing.small, end: spacing.block, zIndex: 1 },
  content: { alignItems: 'center', gap: spacing.block },
  picture: { width: 200, height: 150 },
  headline: {
    fontSize: 20,
    lineHeight: 28,
    letterSpacing: -0.38,
    textAlign: 'center',
    color: colors.coin,
  },
  line: { fontSize: fontSize.body, textAlign: 'center' },
});
