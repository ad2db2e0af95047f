import { Image, StyleSheet } from 'react-native';
import loadingPicture from '@/static/images/loading.gif';
import { WaitingCover } from './WaitingCover';

/** Covers the screen while its request is under way. Only the screen itself ends it. */
export const LoadingModal = ({ isLoading = false }: { isLoading?: boolean }) => (
  <WaitingCover isWaiting={isLoading}>
    <Image source={loadingPicture} resizeMode="contain" style={styles.picture} />
  </WaitingCover>
);

const styles = StyleSheet.create({ picture: { width: 50, height: 50 } });
