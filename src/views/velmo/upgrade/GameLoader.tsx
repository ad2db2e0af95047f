import { View } from 'react-native';
import { sizedStyles } from '@/components/sizedStyles';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import { VectorAnimation } from '@/platform/VectorAnimation';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import upgrading from '@/views/velmo/static/lottie/upgrading.json';

/** Keeps up the suspense before the game tells how an upgrade went. */
export default function GameLoader() {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  return (
    <ModalWindow visible>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={t('processing')}
        style={styles.backdrop}
      >
        <VectorAnimation source={upgrading} style={styles.animation} />
      </View>
    </ModalWindow>
  );
}

const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => ({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.ground,
  },
  animation: { width, height: heightW },
}));
