import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { ModalWindow } from '@/platform/ModalWindow';
import { Backdrop } from './Backdrop';
import { ClosableFrame } from './ClosableFrame';

export interface WindowLayerProps {
  visible: boolean;
  /** Adds a cross above the window's corner. */
  onClose?: () => void;
  /** Called once the window has gone. Requests wait for it, so that no two windows are open. */
  onHidden?: () => void;
  /** For a window that closes to open another one in `onHidden`: it goes at once, and the game behind it stays dark. */
  leadsOn?: boolean;
}

/** Holds a window in the middle, above the darkened game. */
export function WindowLayer(props: PropsWithChildren<WindowLayerProps>) {
  const { visible, onClose, onHidden, leadsOn = false, children } = props;
  const hasGivenWay = leadsOn && !visible;
  const leadOn = useEffectEvent(() => onHidden?.());
  useEffect(() => {
    if (hasGivenWay) leadOn();
  }, [hasGivenWay]);
  return (
    <ModalWindow visible={visible} onHidden={hasGivenWay ? undefined : onHidden}>
      <Backdrop>
        {!hasGivenWay && <ClosableFrame onClose={onClose}>{children}</ClosableFrame>}
      </Backdrop>
    </ModalWindow>
  );
}
