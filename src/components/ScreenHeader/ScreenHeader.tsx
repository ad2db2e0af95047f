import { DrawerActions, useNavigation } from '@react-navigation/native';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import drawerIcon from '@/static/images/icon/drawer.png';
import { IconButton } from '../IconButton';
import { BackArrow, PageBar } from '../PageBar';
import { useUserKind } from '../useUserKind';
import { useCoinDataCache } from './useCoinDataCache';

interface ScreenHeaderProps {
  /** The props of the screen itself. */
  props: { navigation: { goBack(): void } };
  /** Shows the drawer's button instead of the back arrow. */
  menu?: boolean;
  /** Shows nothing instead of the back arrow. */
  none?: boolean;
  /** The key of the title, or the title itself. */
  nonekova?: string;
  /** Also for users without identity verification, on pages that all users open. */
  isForAll?: boolean;
}

/**
 * The header for users with identity verification. For the others it is usually empty: their pages have
 * one of their own.
 */
export function ScreenHeader({
  props: { navigation },
  menu,
  none,
  nonekova,
  isForAll,
}: ScreenHeaderProps) {
  const { t } = useTranslation();
  const drawerHost = useNavigation();
  const { isNonKycUser } = useUserKind();
  useCoinDataCache();

  if (isNonKycUser && !isForAll) return null;
  const button = menu ? (
    <IconButton
      source={drawerIcon}
      {...DRAWER}
      label={t('View_more')}
      onPress={() => drawerHost.dispatch(DrawerActions.openDrawer())}
    />
  ) : (
    !none && <BackArrow onPress={() => navigation.goBack()} />
  );
  return <PageBar title={nonekova && messageText(t, nonekova)} start={button} />;
}

const DRAWER = { width: 20, height: 25 };
