import { useState } from 'react';
import { useTranslation } from '@/locales/useTranslation';

/**
 * Returns a function that asks for the password, and the props for `PasswordPromptModal`. The password
 * is forgotten when the prompt closes, so that nobody can confirm the next prompt with it.
 */
export function usePasswordPrompt(onPassword: (password: string) => void) {
  const { t } = useTranslation();
  /** Null while the prompt is closed. */
  const [password, setPassword] = useState<string | null>(null);
  const [isMissing, setIsMissing] = useState(false);
  const [opening, setOpening] = useState(0);

  const open = () => {
    setOpening((last) => last + 1);
    setPassword('');
    setIsMissing(false);
  };
  const close = () => setPassword(null);

  const confirm = () => {
    if (password === '') setIsMissing(true);
    if (!password) return;
    close();
    onPassword(password);
  };

  const prompt = {
    visible: password !== null,
    opening,
    message: t(isMissing ? 'stPincodeEnterTT' : 'noticePass'),
    // The prompt can still be typed into while it fades out.
    setKeyInput: (text: string) => setPassword((now) => (now !== null ? text : now)),
    buttons: {
      cancel: { text: t('Cancel'), onPress: close },
      confirm: { text: t('Confirm'), onPress: confirm },
    },
  };
  return [open, prompt] as const;
}
