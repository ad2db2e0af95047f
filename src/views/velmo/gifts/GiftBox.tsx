/*
 * Draws a button in the upper start corner of its parent for as long as the store reports a gift
 * as available, and nothing otherwise. A press only sets a flag in the store, so the window that
 * follows is drawn elsewhere.
 */
import { Image, StyleSheet } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { gifGiftBox } from '@/views/velmo/components/gameIcons';

/** A gift that waits for the user, while there is an advertisement to watch for it. */
export function GiftBox() {
  const dispatch = useAppDispatch();
  const isAvailable = useAppSelector((state) => state.Ads.ironSourceNonKycIos.luckyBox.isAvailable);
  if (!isAvailable) return null;
  return (
    <PressArea
      accessibilityLabel="Lucky gift"
      onPress={() => dispatch(gameActions.showRandomBoxPopup(true))}
      style={styles.place}
    >
      <Image source={gifGiftBox} style={styles.picture} />
    </PressArea>
  );
}

const WIDTH = 55;

/**
 * The height follows from the width, so the picture keeps its proportions: 55 wide gives about
 * 60.4 high.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: 5, start: 5 },
  picture: { width: WIDTH, height: (WIDTH * 667) / 607 },
});
