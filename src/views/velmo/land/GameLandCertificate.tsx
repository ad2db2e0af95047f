/*
 * Shows the certificate of one land as a scrollable page with a back arrow and a table of four
 * fields. The record comes in as a prop and is only turned into text here; going back is left to
 * onBack.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GameLandRecord } from '@/api/contract/landRoutes';
import { AppText } from '@/components/AppText';
import { BackArrow } from '@/components/PageBar';
import { EMPTY_MARK } from '@/config/textConstants';
import { spacing } from '@/config/theme';
import { timeText } from '@/helpers/time/times';
import { useTranslation } from '@/locales/useTranslation';
import { CertificateTable } from '@/views/land/components/CertificateTable';

interface GameLandCertificateProps {
  land: GameLandRecord;
  onBack: () => void;
}

/**
 * A missing date becomes an empty text, which fails the pattern and the parsing and so ends as
 * EMPTY_MARK.
 */
function purchaseText(landDate = ''): string {
  // Without the hour it is a day, which has the same date on all phones.
  if (/^\d{4}-\d\d-\d\d$/.test(landDate)) return landDate;
  // Date.parse gives NaN for a text it can't read, and NaN counts as false in the choice below.
  const bought = Date.parse(landDate);
  return bought ? timeText(bought) : EMPTY_MARK;
}

/** What the player holds in a land. */
export function GameLandCertificate({ land, onBack }: GameLandCertificateProps) {
  const { t } = useTranslation();
  // Missing and empty notes drop out, so they leave no empty brackets. A label "A" with the notes
  // "x", "" and "y" gives three lines: "A", "(x)" and "(y)".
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
          { title: t('Purchase'), value: purchaseText(land.landDate) },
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
