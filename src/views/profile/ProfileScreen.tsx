import type { NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { LoadingModal } from '@/components/LoadingModal';
import { PressArea } from '@/components/PressArea';
import { ScreenBackground } from '@/components/ScreenBackground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import trash from '@/static/images/account/acc-remove.png';
import emailIcon from '@/static/images/account/Email_white.png';
import passwordIcon from '@/static/images/account/Pass_white.png';
import informationIcon from '@/static/images/profile/information.png';
import newKeysIcon from '@/static/images/profile/new-keys.png';
import { useAppSelector } from '@/store';
import { AccountTile } from '@/views/account/AccountTile';
import { KeyReissueDialog } from '@/views/account/keys/KeyReissueDialog';
import { useHasPassword } from '@/views/account/password/hasPassword';
import { AccountDeleteDialog } from '@/views/account/removal/AccountDeleteDialog';
import { useAccountRemoval } from '@/views/account/removal/useAccountRemoval';
import { KeyBoxes } from './KeyBoxes';
import { PersonalData } from './PersonalData';
import { ProfileTop } from './ProfileTop';
import { useOwnKeys } from './useOwnKeys';
import { useProfileRefresh } from './useProfileRefresh';

/** Shows users who they are, and leads to everything about their account and their keys. */
export default function ProfileScreen(props: { navigation: NavigationProp<Routes> }) {
  const { navigation } = props;
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { userId, email, isNonKycUser, profileUpdated } = useAppSelector(({ account }) => account);
  const hasPassword = useHasPassword();
  const refresh = useProfileRefresh();
  const keys = useOwnKeys(navigation);
  const removal = useAccountRemoval();
  const [isReissuing, setIsReissuing] = useState(false);

  return (
    <View style={[styles.whole, { paddingTop: top }]}>
      <ScreenBackground />
      <ScreenHeader props={props} nonekova={`@${userId ?? ''}`} isForAll />
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + spacing.small }]}>
        <ProfileTop {...refresh} />
        {!isNonKycUser && <PersonalData />}
        <KeyBoxes keys={keys} />
        <View style={styles.tiles}>
          {!isNonKycUser && (
            <View style={styles.row}>
              <AccountTile
                isSmall
                icon={newKeysIcon}
                label={t('Certificate_update')}
                onPress={hasPassword && email ? () => setIsReissuing(true) : undefined}
              />
              <AccountTile
                isSmall
                icon={informationIcon}
                label={t('Update_Information')}
                isDone={profileUpdated === 1}
              />
            </View>
          )}
          <View style={styles.row}>
            <AccountTile
              isSmall
              icon={emailIcon}
              label={t('Email')}
              isDone={!!email}
              onPress={() => navigation.navigate('EmailEntry')}
            />
            <AccountTile
              isSmall
              icon={passwordIcon}
              label={t('Password')}
              onPress={
                isNonKycUser || email
                  ? () => navigation.navigate('ChangePassword', { isUpdate: true })
                  : undefined
              }
            />
          </View>
        </View>
        <PressArea onPress={removal.ask} style={styles.removal}>
          <Image source={trash} style={styles.trash} />
          <AppText size="small" tone="danger">
            {t('deletion_account')}
          </AppText>
        </PressArea>
      </ScrollView>
      <KeyReissueDialog
        visible={isReissuing}
        setVisible={setIsReissuing}
        navigation={navigation}
        onClose={keys.load}
      />
      <AccountDeleteDialog
        {...removal.dialog}
        title={t('deletion_account')}
        confirmText={t('Delete')}
      />
      <LoadingModal isLoading={refresh.isLoading || removal.busy} />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  page: { flexGrow: 1, gap: spacing.small, paddingHorizontal: spacing.side },
  tiles: { gap: spacing.medium },
  row: { flexDirection: 'row', gap: spacing.medium },
  removal: { flexDirection: 'row', alignSelf: 'center', gap: spacing.small },
  trash: { width: 20, height: 20 },
});
