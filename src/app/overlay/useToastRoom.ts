import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useInterval } from '@/components/useInterval';
import { findFieldInUse } from '@/platform/fieldInUse';

/** How much of the window the keyboard covers, for a layer that follows it. */
function useKeyboardHeight(follows: boolean): number {
  const { height } = useWindowDimensions();
  const [top, setTop] = useState(height);
  const [subscribes] = useState(follows);
  useEffect(() => {
    if (!subscribes) return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', (event) => setTop(event.endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setTop(Number.POSITIVE_INFINITY)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [subscribes]);
  return Math.max(height - top, 0);
}

/** Users go from field to field, and pages scroll, while a toast is shown. */
const LOOK_MS = 250;

/**
 * The room that the keyboard leaves to the toast, and the end of it where the toast stands: the lower
 * one, unless the user types there. The label and the error of the field are then out of its way too.
 */
export function useToastRoom(isShown: boolean, followsKeyboard: boolean) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight(followsKeyboard);
  const [isHigh, setIsHigh] = useState(false);

  const middle = (top + height - keyboardHeight) / 2;
  const look = () =>
    findFieldInUse((field) => setIsHigh(!!field && field.top + field.height / 2 > middle));
  const lookFirst = useEffectEvent(look);
  useEffect(() => {
    if (isShown) lookFirst();
  }, [isShown]);
  useInterval(look, isShown ? LOOK_MS : null);

  return { keyboardHeight, isHigh };
}
