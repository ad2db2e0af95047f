import { Image, StyleSheet } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import certificateIcon from '@/static/Orbisfeld/images/orbisfeld/certificate.png';

interface CertificateButtonProps {
  /** The land's code. */
  land: string;
  onPress: () => void;
}

/** Stands at the end of a land's row, and opens its certificate. */
export function CertificateButton({ land, onPress }: CertificateButtonProps) {
  const { t } = useTranslation();
  return (
    <PressArea accessibilityLabel={`${t('Certificate')} ${land}`} onPress={onPress}>
      <Image source={certificateIcon} style={styles.icon} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  icon: { width: 20, height: 20, tintColor: colors.action },
});
