import { Image } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { useTranslation } from '@/locales/useTranslation';
import exit from '@/static/Orbisfeld/images/orbisfeld/svg/exit-app.png';
import { useLeaveLand } from '@/views/land/useLeaveLand';
import { buttonStyles } from './buttonStyles';

export function ExitLandButton() {
  const { t } = useTranslation();
  const leave = useLeaveLand();
  return (
    <PressArea accessibilityLabel={t('Leave')} onPress={leave} style={buttonStyles.small}>
      <Image source={exit} style={SIZE} />
    </PressArea>
  );
}

const SIZE = { width: 25, height: 25 };
