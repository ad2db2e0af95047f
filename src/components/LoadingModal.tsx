import { Image, StyleSheet } from 'react-native';
import loadingPicture from '@/static/images/loading.gif';
import { WaitingCover } from './WaitingCover';

/** Covers a screen while its request runs. The screen itself opens and closes it. */
export const LoadingModal = ({ isLoading = false }: { isLoading?: boolean }) => (
  <WaitingCover isWaiting={isLoading}>
    <Image source={loadingPicture} resizeMode="contain" style={styles.picture} />
  </WaitingCover>
);

const styles = StyleSheet.create({ picture: { width: 50, height: 50 } });
