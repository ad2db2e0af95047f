import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { DialogCard } from '@/components/ConfirmDialog';
import { ModalWindow } from '@/platform/ModalWindow';
import { useAppSelector } from '@/store';
import type { PopupButtons } from '@/store/slices/popup';
import { useLeaveLand } from '@/views/land/useLeaveLand';

interface TypePanelProps {
  /** Follows the user's ID. */
  text: string;
  children: ReactNode;
  buttons: PopupButtons;
}

/**
 * Asks for the user's type of land. It lies above the whole map and can't be closed, but the back key
 * still leaves the map.
 */
export function TypePanel({ text, children, buttons }: TypePanelProps) {
  const userId = useAppSelector(({ orbisfeld }) => orbisfeld.USER.mainnetId);
  return (
    <ModalWindow visible skipsFadeIn onRequestClose={useLeaveLand()}>
      <DialogCard isTall buttons={buttons}>
        <AppText style={styles.text}>
          <AppText weight="strong" tone="coin">
            {userId}
          </AppText>
          {text}
        </AppText>
        {children}
      </DialogCard>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 23 },
});
