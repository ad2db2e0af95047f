import type { ReactNode } from 'react';
import { useTranslation } from '@/locales/useTranslation';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GameWindow } from '@/views/velmo/components/GameWindow';

interface PopupFrameProps {
  children?: ReactNode;
  onConfirm: () => void;
  /** Adds a cancel button, for questions. */
  onCancel?: () => void;
}

export function PopupFrame({ children, onConfirm, onCancel }: PopupFrameProps) {
  const { t } = useTranslation();
  const actions = (
    <>
      {onCancel && (
        <GameButton cancel onPress={onCancel}>
          {t('CANCEL')}
        </GameButton>
      )}
      <GameButton onPress={onConfirm}>{t('CONFIRM')}</GameButton>
    </>
  );
  return (
    <GameWindow visible title={t('NOTIFICATION')} actions={actions}>
      {children}
    </GameWindow>
  );
}
