/*
 * Shows a window with a picture, a heading, a short list of what Zibu buys and a line on how to
 * get it. The parent owns the open state: status makes the window visible, and closing it only
 * calls handleInforZibu(false), so the parent has to change status in response. The sizes follow
 * from the window metrics.
 */
import { Image, type ImageSourcePropType, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { spacing } from '@/config/theme';
import { GameModal } from '@/views/velmo/components/GameModal';
import { iconBeautybox, iconEnergy, iconSlot } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import welcome from '@/views/velmo/static/welcome/welcome4.png';

interface ZibuInfoProps {
  status: boolean;
  /**
   * The type allows only false, since the window can ask to be closed but never to be opened.
   */
  handleInforZibu: (isOpen: false) => void;
}

interface ZibuInfoPoint {
  /**
   * Used as the React key, so it must be unique within the list.
   */
  id: number;
  content: string;
  icon: ImageSourcePropType;
}

/**
 * Shown in this order. Each further entry needs a line at least 40 high, and that room comes from
 * the picture, which may shrink.
 */
const ZIBU_INFO_POINTS: readonly ZibuInfoPoint[] = [
  { id: 1, content: 'Energy to fight and to work out', icon: iconEnergy },
  { id: 2, content: 'Spins on the reel', icon: iconSlot },
  { id: 3, content: 'A new face, hair or skin', icon: iconBeautybox },
];

/** What Zibu is good for, and where it comes from. */
export const ZibuInfo = ({ status, handleInforZibu }: ZibuInfoProps) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <GameModal visible={status} onClose={() => handleInforZibu(false)} style={styles.window}>
      <Image source={welcome} style={styles.picture} />
      <AppText accessibilityRole="header" size="heading" weight="strong" style={styles.heading}>
        What you can buy with Zibu
      </AppText>
      {ZIBU_INFO_POINTS.map(({ id, content, icon }) => (
        <View key={id} style={styles.point}>
          <AppText style={styles.content}>{content}</AppText>
          <Image source={icon} style={styles.icon} />
        </View>
      ))}
      <AppText size="small" tone="coin" style={styles.source}>
        You get Zibu for gKova, in the wallet.
      </AppText>
    </GameModal>
  );
};

const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => {
  // The picture and the lines share this width, so their edges align. A width of 360 gives 0.9 *
  // 360 - 50 = 274, and the picture is then 180 high before any shrinking.
  const contentWidth = 0.9 * width - 50;
  return {
    window: {
      // On a small phone that many have, the texts need more of the window.
      height: (heightW === 667 ? 0.8 : 0.7) * heightW,
      alignItems: 'center',
      justifyContent: 'center',
    },
    picture: {
      flexShrink: 1,
      width: contentWidth,
      height: (contentWidth * 180) / 274,
      resizeMode: 'contain',
    },
    heading: { marginTop: spacing.medium, marginBottom: spacing.small, textAlign: 'center' },
    point: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.small,
      width: contentWidth,
    },
    content: { flexShrink: 1, lineHeight: 40 },
    icon: { width: 30, height: 30 },
    source: { marginTop: spacing.block, textAlign: 'center' },
  };
});
