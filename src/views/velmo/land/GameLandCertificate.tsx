import { ScrollView, StyleSheet, View } from 'react-native';
import type { GameLandRecord } from '@/api/contract/landRoutes';
import { AppText } from '@/components/AppText';
import { BackArrow } from '@/components/PageBar';
import { EMPTY_MARK } from '@/config/textConstants';
import { spacing } from '@/config/theme';
import { timeText } from '@/helpers/times';
import { useTranslation } from '@/locales/useTranslation';
import { CertificateTable } from '@/views/land/components/CertificateTable';

interface GameLandCertificateProps {
  land: GameLandRecord;
  onBack: () => void;
}

/** What the player holds in a land. */
export function GameLandCertificate({ land, onBack }: GameLandCertificateProps) {
  const { t } = useTranslation();
  const date = Date.parse(land.landDate ?? '');
  const notes = [land.labelNote1, land.labelNote2, land.labelNote3].filter(Boolean);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.header}>
        <BackArrow onPress={onBack} />
        <AppText accessibilityRole="header" size="title" weight="strong">
          {t('Certificate')}
        </AppText>
      </View>
      <CertificateTable
        fields={[
          { title: t('Quadkey'), value: land.landCode },
          {
            title: t('Quantity'),
            value: [land.landLabel, ...notes.map((note) => `(${note})`)].join('\n'),
          },
          { title: t('GPS'), value: land.landDetail },
          { title: t('Purchase'), value: date ? timeText(date) : EMPTY_MARK },
        ]}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: spacing.side },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.side,
    marginBottom: spacing.block,
  },
});
