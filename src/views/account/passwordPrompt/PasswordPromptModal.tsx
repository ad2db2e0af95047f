import { ConfirmDialog } from '@/components/ConfirmDialog';
import { DialogTitle } from '@/components/DialogTitle';
import type { PopupButtons } from '@/store/slices/popup';
import { PasswordField } from './PasswordField';

export interface PasswordPromptModalProps {
  visible: boolean;
  /** Counts the openings. Each has an empty field, also if the last prompt is still fading out. */
  opening: number;
  /** Already translated. */
  message: string;
  /** Called with the whole password at every change. */
  setKeyInput: (text: string) => void;
  buttons: Required<Pick<PopupButtons, 'cancel' | 'confirm'>>;
}

/** Asks for the password. `usePasswordPrompt` gives all its props. */
export const PasswordPromptModal = ({
  visible,
  opening,
  message,
  setKeyInput,
  buttons,
}: PasswordPromptModalProps) => (
  <ConfirmDialog visible={visible} buttons={buttons}>
    <DialogTitle accessibilityLiveRegion="polite">{message}</DialogTitle>
    <PasswordField key={opening} label={message} onChange={setKeyInput} />
  </ConfirmDialog>
);
