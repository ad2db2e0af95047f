import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import share from '@/static/images/home/share.png';
import { boxStyles } from './boxStyles';
import { NetworkRow } from './NetworkRow';
import { useInvitation } from './useInvitation';

/** Asks the user to invite friends, and links to our pages on the social networks. */
export function InvitationBox() {
  const { t } = useTranslation();
  const invite = useInvitation();
  const { fontScale } = useWindowDimensions();
  // Enlarged texts get more room, but the page's picture keeps its own.
  const height = HEIGHT * Math.min(Math.max(fontScale, 1), 1.2);
  return (
    <View style={[boxStyles.box, { height }]}>
      <ScrollView contentContainerStyle={styles.text}>
        <AppText style={styles.title}>{t('Notice_Line1')}</AppText>
        <AppText style={boxStyles.line}>{t('Notice_Line2')}</AppText>
        <AppText style={boxStyles.line}>{t('Notice_Line3')}</AppText>
      </ScrollView>
      <IconButton
        source={share}
        width={60}
        height={50}
        label={t('Share')}
        onPress={invite}
        style={styles.share}
      />
      <NetworkRow place="home" style={styles.networks} />
    </View>
  );
}

const HEIGHT = 250;

const styles = StyleSheet.create({
  text: { paddingHorizontal: spacing.small, paddingVertical: spacing.block },
  title: {
    marginBottom: spacing.block,
    // Keeps the text clear of the share button.
    paddingEnd: 60,
    fontSize: fontSize.heading,
    fontWeight: fontWeight.strong,
  },
  share: { position: 'absolute', top: 10, end: 10 },
  networks: {
    marginHorizontal: -10,
    marginBottom: -10,
    paddingHorizontal: 16,
    paddingVertical: spacing.hair,
    borderTopWidth: 1,
    borderTopColor: colors.raised,
    backgroundColor: colors.card,
  },
});
