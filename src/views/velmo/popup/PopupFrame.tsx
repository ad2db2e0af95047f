import type { ReactNode } from 'react';
import { useTranslation } from '@/locales/useTranslation';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GameWindow } from '@/views/velmo/components/GameWindow';

interface PopupFrameProps {
  children?: ReactNode;
  onConfirm: () => void;
  /** Adds a cancel button, for questions. */
  onCancel?: () => void;
  isConfirmDisabled?: boolean;
  visible?: boolean;
  /** Called once the popup has gone from the screen. */
  onHidden?: () => void;
}

export function PopupFrame(props: PopupFrameProps) {
  const { children, onConfirm, onCancel, isConfirmDisabled, visible = true, onHidden } = props;
  const { t } = useTranslation();
  const actions = (
    <>
      {onCancel && (
        <GameButton cancel onPress={onCancel}>
          {t('CANCEL')}
        </GameButton>
      )}
      <GameButton disabled={isConfirmDisabled} onPress={onConfirm}>
        {t('CONFIRM')}
      </GameButton>
    </>
  );
  return (
    <GameWindow visible={visible} onHidden={onHidden} title={t('NOTIFICATION')} actions={actions}>
      {children}
    </GameWindow>
  );
}
