import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { LoadingModal } from '@/components/LoadingModal';
import { PressArea } from '@/components/PressArea';
import { APP_VERSION, BUILD_NUMBER } from '@/config/appConfig';
import { PHONE_VERIFY_OVERLAY } from '@/config/game/gameOverlayNames';
import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import termsIcon from '@/static/images/account/62_white.png';
import trash from '@/static/images/account/acc-remove.png';
import emailIcon from '@/static/images/account/Email_white.png';
import userIcon from '@/static/images/account/icon-account.png';
import passwordIcon from '@/static/images/account/Pass_white.png';
import phoneIcon from '@/static/images/account/phone_white.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { AccountTile } from '@/views/account/AccountTile';
import { AccountDeleteDialog } from '@/views/account/removal/AccountDeleteDialog';
import { useAccountRemoval } from '@/views/account/removal/useAccountRemoval';
import { GamePage, GameStage } from '@/views/velmo/components/GamePage';
import { GameHeader } from '@/views/velmo/header/GameHeader';

/**
 * Where a player looks after the account without leaving the game. A tile that opens a new screen needs
 * that screen in `GameNavigatorStack`.
 */
export default function GameAccountScreen({
  navigation,
}: BottomTabScreenProps<Routes, 'GameAccountScreen'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { userId, email, phoneAuth } = useAppSelector(({ account }) => account);
  const removal = useAccountRemoval();
  const fromHere = { isUpdate: true, isVelmoraApp: true };
  return (
    <GamePage header={<GameHeader name={GAME_SCREEN_NAMES.account} />} scenery="hills">
      <GameStage style={styles.page}>
        <View style={styles.line}>
          <Image source={userIcon} style={styles.icon} />
          <AppText
            size="heading"
            weight="strong"
            numberOfLines={1}
          >{`ID: ${userId ?? ''}`}</AppText>
        </View>
        <View style={styles.row}>
          <AccountTile
            icon={emailIcon}
            label={t('Email')}
            isDone={email !== null}
            onPress={() => navigation.navigate('EmailEntry', fromHere)}
          />
          <AccountTile
            icon={passwordIcon}
            label={t('Password')}
            onPress={() => navigation.navigate('GamePasswordScreen', fromHere)}
          />
        </View>
        <View style={styles.row}>
          <AccountTile
            icon={phoneIcon}
            label="Phone number"
            isDone={phoneAuth === true}
            onPress={() => dispatch(gameActions.showScreen(PHONE_VERIFY_OVERLAY))}
          />
          <AccountTile
            icon={termsIcon}
            label={t('Terms')}
            onPress={() => navigation.navigate('GameTermsScreen')}
          />
        </View>
        <View style={styles.footer}>
          <PressArea onPress={removal.ask} style={styles.line}>
            <Image source={trash} style={styles.icon} />
            <AppText tone="danger">{t('deletion_account')}</AppText>
          </PressArea>
          <AppText tone="quiet">{`v${APP_VERSION}.${BUILD_NUMBER}`}</AppText>
        </View>
      </GameStage>
      <AccountDeleteDialog {...removal.dialog} title="Delete account" confirmText="Delete" />
      <LoadingModal isLoading={removal.busy} />
    </GamePage>
  );
}

const styles = StyleSheet.create({
  page: { gap: spacing.block, padding: spacing.side },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: spacing.small,
  },
  icon: { width: 25, height: 25 },
  row: { flexDirection: 'row', gap: spacing.block },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 'auto',
    paddingTop: spacing.block,
  },
});
