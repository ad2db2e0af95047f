import { Image, StyleSheet } from 'react-native';
import { useTranslation } from '@/locales/useTranslation';
import { KycPage } from '../components/KycPage';
import { kycActionImages } from '../kycActionImages';

/** Stands in for a page while the service is asked how far the user is. */
export function KycLoadingView({ back }: { back: () => void }) {
  const { t } = useTranslation();
  return (
    <KycPage back={back} footer={null}>
      <Image
        accessibilityLabel={t('processing')}
        source={kycActionImages.gif}
        style={styles.picture}
      />
    </KycPage>
  );
}

const styles = StyleSheet.create({ picture: { width: 120, height: 120 } });
