import { Image, StyleSheet } from 'react-native';
import loadingPicture from '@/static/images/loading.gif';
import { BusyOverlay, type BusyOverlayProps } from './BusyOverlay';

/** The busy overlay of all screens but the game's. The screen itself opens and closes it. */
export const LoadingModal = ({
  isLoading = false,
  ...overlay
}: { isLoading?: boolean } & Omit<BusyOverlayProps, 'isBusy'>) => (
  <BusyOverlay isBusy={isLoading} {...overlay}>
    <Image source={loadingPicture} resizeMode="contain" style={styles.picture} />
  </BusyOverlay>
);

const styles = StyleSheet.create({ picture: { width: 50, height: 50 } });
