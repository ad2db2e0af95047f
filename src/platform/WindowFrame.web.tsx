import { type PropsWithChildren, useInsertionEffect, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { blockFirstPresses, blockPresses, createLayer, trapFocus } from './browser/focusTrap';
import type { WindowFrameProps } from './WindowFrame';

/** A window above all others. While it is open, nothing below it can be reached. */
export function WindowFrame({ isOpen, children }: PropsWithChildren<WindowFrameProps>) {
  const [layer] = useState(createLayer);
  // The layer has to be in the page before a field in it asks for the focus.
  useInsertionEffect(() => {
    document.body.append(layer);
    return () => layer.remove();
  }, [layer]);
  useLayoutEffect(() => (isOpen ? trapFocus(layer) : blockPresses(layer)), [isOpen, layer]);
  useLayoutEffect(() => (isOpen ? blockFirstPresses(layer) : undefined), [isOpen, layer]);
  return createPortal(children, layer);
}
