import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { fontSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import share from '@/static/images/home/share.png';
import { HomeBox, HomeBoxLine } from './HomeBox';
import { SocialLinks } from './SocialLinks';
import { useInvitation } from './useInvitation';

/** Asks the user to invite friends, and links to our pages on the social networks. */
export function InvitationBox() {
  const { t } = useTranslation();
  const invite = useInvitation();
  return (
    <HomeBox
      height={250}
      corner={
        <IconButton source={share} width={60} height={50} label={t('Share')} onPress={invite} />
      }
      footer={<SocialLinks place="home" style={styles.socialLinks} />}
    >
      <AppText style={styles.title}>{t('Notice_Line1')}</AppText>
      <HomeBoxLine>{t('Notice_Line2')}</HomeBoxLine>
      <HomeBoxLine>{t('Notice_Line3')}</HomeBoxLine>
    </HomeBox>
  );
}

const styles = StyleSheet.create({
  title: {
    marginBottom: spacing.block,
    // Keeps the text clear of the share button.
    paddingEnd: 60,
    fontSize: fontSize.heading,
    fontWeight: fontWeight.strong,
  },
  socialLinks: { paddingHorizontal: 16, paddingVertical: spacing.hair },
});
