/*
 * Shows a window that is visible as long as it is mounted and has a single button, whose press
 * clears the expired-token flag and then starts the sign-in.
 */
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { reLoginApp } from '@/store/session';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GameWindow } from '@/views/velmo/components/GameWindow';

/** Tells the user that the session has ended. Its button opens the sign-in. */
export function SessionModal() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const signIn = () => {
    // The flag is cleared first, so whatever reLoginApp dispatches afterwards finds it already
    // false.
    dispatch(gameActions.setExpiredToken(false));
    reLoginApp(dispatch);
  };
  return (
    <GameWindow
      visible
      title={t('NOTIFICATION')}
      actions={
        <GameButton testID="gameSignIn" onPress={signIn}>
          {t('CONFIRM')}
        </GameButton>
      }
    >
      {t('Plz_login_again')}
    </GameWindow>
  );
}
