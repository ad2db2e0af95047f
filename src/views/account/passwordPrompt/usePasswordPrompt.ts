import { useState } from 'react';
import { useTranslation } from '@/locales/useTranslation';

/**
 * Asks for the password and hands it on once. It is held only while the prompt is open, so that no
 * later prompt can be confirmed with it. The second value belongs to `PasswordPromptModal`.
 */
export function usePasswordPrompt(onPassword: (password: string) => void) {
  const { t } = useTranslation();
  /** Null while the prompt is closed. */
  const [password, setPassword] = useState<string | null>(null);
  const [isMissing, setIsMissing] = useState(false);

  const open = () => {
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
    message: t(isMissing ? 'stPincodeEnterTT' : 'noticePass'),
    // A prompt that is fading away may still report a key.
    setKeyInput: (text: string) => setPassword((now) => (now !== null ? text : now)),
    buttons: {
      cancel: { text: t('Cancel'), onPress: close },
      confirm: { text: t('Confirm'), onPress: confirm },
    },
  };
  return [open, prompt] as const;
}
