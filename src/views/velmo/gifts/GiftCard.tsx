/*
 * Lays out a gift window in three parts, one above the other: the title, the caller's content and
 * the caller's button. Closing is left to the caller through onClose.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fontSize, spacing } from '@/config/theme';
import { GameModal } from '@/views/velmo/components/GameModal';
import { ModalHeader } from '@/views/velmo/components/ModalHeader';

interface GiftCardProps {
  title: string;
  children: ReactNode;
  /** The element `GameButton`. */
  action: ReactNode;
  onClose: () => void;
  style: StyleProp<ViewStyle>;
}

/** A window about gifts, with a band for its title and one for its button. */
export const GiftCard = ({ title, children, action, onClose, style }: GiftCardProps) => (
  <GameModal visible onClose={onClose} style={[styles.card, style]}>
    <ModalHeader title={title} height={56} fontSize={fontSize.heading} />
    <View style={styles.content}>{children}</View>
    <View style={styles.action}>{action}</View>
  </GameModal>
);

/**
 * The content takes the height that the title's 56 and the button's 72 leave, which is 192 in a
 * card of 320. The caller's style comes after this one and has to bring the height.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: spacing.side,
  },
  action: { height: 72, alignItems: 'center', justifyContent: 'center' },
});
