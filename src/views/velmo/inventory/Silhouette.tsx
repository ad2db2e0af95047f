import { Image, StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';
import type { GameCharacter } from '@/store/game/content';

/** The shape of the player's character, behind the cards with its clothes. */
export function Silhouette({ looks }: { looks: GameCharacter['beautyCharacter'] }) {
  return (
    <View pointerEvents="none" style={styles.area}>
      <View style={styles.figure}>
        {[looks.skin, looks.hair].map(
          (look) => look && <Image key={look.id} source={look.imageEquip} style={styles.layer} />,
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden' },
  // The feet stand below the edge.
  figure: { height: '108%', aspectRatio: 300 / 560 },
  layer: { position: 'absolute', width: '100%', height: '100%', tintColor: colors.raised },
});
