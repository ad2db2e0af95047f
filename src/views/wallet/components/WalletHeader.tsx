import { useNavigation } from '@react-navigation/native';
import { IconButton } from '@/components/IconButton';
import { BackArrow, PageBar } from '@/components/PageBar';
import { useTranslation } from '@/locales/useTranslation';
import { useReducedMotion } from '@/platform/reducedMotion';
import stillIcon from '@/static/images_v2/wallet/info.png';
import movingIcon from '@/static/images_v2/wallet/info_first_view.gif';

interface WalletHeaderProps {
  /** Already translated. */
  text?: string;
  /** Adds the button that explains Trelping. */
  info?: boolean;
  /** False while the user hasn't seen the explanation: the button then moves. */
  visited?: boolean;
}

/** The bar at the top of the wallet's pages. */
export function WalletHeader({ text, info = false, visited = false }: WalletHeaderProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isStill = useReducedMotion();
  return (
    <PageBar
      title={text}
      start={<BackArrow onPress={() => navigation.goBack()} />}
      end={
        info && (
          <IconButton
            source={visited || isStill ? stillIcon : movingIcon}
            {...INFO}
            label={t('wTrelpingTitle')}
            onPress={() => navigation.navigate('TrelpingInfoPage')}
          />
        )
      }
    />
  );
}

const INFO = { width: 30, height: 30 };
