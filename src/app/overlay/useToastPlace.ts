import { useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useInterval } from '@/components/useInterval';
import { useKeyboardTop } from '@/components/useKeyboardTop';
import { findFocusedField } from '@/platform/focusedField';
import { useIsSignedIn } from '@/store/useSession';

/**
 * The height of the keyboard, or 0 if the toast doesn't follow it. Whether it does is decided when the app
 * opens: later toasts can't change that.
 */
function useKeyboardHeight(follows: boolean): number {
  const { height } = useSafeAreaFrame();
  const keyboardTop = useKeyboardTop();
  const [isFollowing] = useState(follows);
  return isFollowing ? Math.max(height - (keyboardTop ?? height), 0) : 0;
}

/** How often the toast checks where the focused field is: users go to another one, and pages scroll. */
const POLL_MS = 250;

/** The height of a toast at the top, with the label of a field below it. */
const TOP_ROOM = 130;

/**
 * Finds the place of the toast. While nobody is signed in it is at the bottom, above the keyboard, or at the top
 * while the user types in a field of the lower half. On the other pages the button to press next is mostly at
 * the bottom, so there the toast is at the top, unless the user types there. Both keep it off the label and the
 * error of the field too.
 */
export function useToastPlace(isShown: boolean, followsKeyboard: boolean) {
  const { height } = useSafeAreaFrame();
  const { top } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight(followsKeyboard);
  const isSignedIn = useIsSignedIn();
  const [isHigh, setIsHigh] = useState(false);

  const middle = (top + height - keyboardHeight) / 2;
  const check = () =>
    findFocusedField((field) =>
      setIsHigh(
        isSignedIn
          ? !field || field.top > top + TOP_ROOM
          : !!field && field.top + field.height / 2 > middle,
      ),
    );
  const checkFirst = useEffectEvent(check);
  useEffect(() => {
    if (isShown) checkFirst();
  }, [isShown]);
  useInterval(check, isShown ? POLL_MS : null);

  return { keyboardHeight, isHigh };
}
