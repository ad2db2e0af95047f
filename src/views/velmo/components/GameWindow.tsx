import type { ReactNode } from 'react';
import { ImageBackground, ScrollView, View } from 'react-native';
import { AppText, type AppTextProps } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { fontSize, spacing } from '@/config/theme';
import ground from '@/views/velmo/static/bg-notification.png';
import { type GameMetrics, useGameMetrics, W_BTN } from './gameLayout';
import { WindowLayer, type WindowLayerProps } from './WindowLayer';
import { WindowTitle } from './WindowTitle';

interface GameWindowProps extends WindowLayerProps {
  title: string;
  /** Shown between title and buttons: a text, or several elements below each other. */
  children: ReactNode;
  /** One or two elements `GameButton`. */
  actions: ReactNode;
  /** Stands at the end of the title. */
  titleButton?: ReactNode;
}

/** The window for messages and questions of the game. Only its buttons close it. */
export function GameWindow(props: GameWindowProps) {
  const styles = stylesFor(useGameMetrics());
  const { title, children, actions, titleButton, ...layer } = props;
  return (
    <WindowLayer {...layer}>
      <ImageBackground source={ground} style={styles.window}>
        <View style={styles.title}>
          <WindowTitle>{title}</WindowTitle>
          {titleButton}
        </View>
        <ScrollView style={styles.body} contentContainerStyle={styles.content}>
          {typeof children === 'string' ? <WindowMessage>{children}</WindowMessage> : children}
        </ScrollView>
        <View style={styles.action}>{actions}</View>
      </ImageBackground>
    </WindowLayer>
  );
}

/** A text in the window. The window can't grow with it, and a price below it has to stay in sight. */
export const WindowMessage = ({ style, ...text }: AppTextProps) => (
  <AppText maxFontSizeMultiplier={1.2} {...text} style={[messageStyle, style]} />
);

const messageStyle = { fontSize: fontSize.body, lineHeight: 24, textAlign: 'center' } as const;

/** Two buttons with some room around them. On a narrower phone they are drawn smaller. */
const TWO_BUTTONS = 2 * W_BTN + 2 * spacing.small;

/** Title, body and buttons have the heights of the three bands in the picture. */
const stylesFor = sizedStyles(({ width: phoneWidth }: GameMetrics) => {
  const width = 0.9 * phoneWidth;
  return {
    window: { width, height: (width * 931) / 1048 },
    title: {
      aspectRatio: 6.191192266380236,
      paddingHorizontal: 16,
      alignItems: 'center',
      justifyContent: 'center',
    },
    body: { flexGrow: 0, aspectRatio: 1.8573576799140705 },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 16,
      paddingVertical: spacing.small,
    },
    action: {
      height: width / 5.2906552094522015,
      // The body gives up this much of its height, or the buttons would touch the window's edge.
      marginBottom: spacing.small,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-evenly',
      transform: [{ scale: Math.min(1, width / TWO_BUTTONS) }],
    },
  };
});
