import { Image, StyleSheet } from 'react-native';
import loadingPicture from '@/static/images/loading.gif';
import { WaitingCover, type WaitingCoverProps } from './WaitingCover';

/** Covers a screen while its request runs. The screen itself opens and closes it. */
export const LoadingModal = ({
  isLoading = false,
  ...cover
}: { isLoading?: boolean } & Omit<WaitingCoverProps, 'isWaiting'>) => (
  <WaitingCover isWaiting={isLoading} {...cover}>
    <Image source={loadingPicture} resizeMode="contain" style={styles.picture} />
  </WaitingCover>
);

const styles = StyleSheet.create({ picture: { width: 50, height: 50 } });
