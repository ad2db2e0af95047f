import type { GestureResponderEvent } from 'react-native';
import { controlSize, DOUBLE_PRESS_MS } from '@/config/theme';

interface Touch {
  x: number;
  y: number;
  /** In ms, by a clock that nobody can set. */
  at: number;
}

/** How far apart the two touches of a double press can be. The next button is mostly further away. */
export const DOUBLE_PRESS_REACH = controlSize.touch;

let last: Touch | undefined;

/** For `onStartShouldSetResponderCapture` of a view around the whole app. It lets every touch pass. */
export function noteTouch({ nativeEvent }: GestureResponderEvent): false {
  last = { x: nativeEvent.pageX, y: nativeEvent.pageY, at: performance.now() };
  return false;
}

/** In ms. What a press opens is there within this time. A later window comes unexpected, as after a request. */
const OPENING_MS = 300;

/** The touch that has opened a window just now. There is none when the window comes by itself. */
export const openingTouch = (): Touch | undefined =>
  last && performance.now() - last.at < OPENING_MS ? last : undefined;

/**
 * For a window that opens now. Tells whether a touch in it may be the second one of a double press, and not be meant
 * for the window. Whoever has opened it can press at once, but in another place.
 */
export function createPressGuard(): (event: GestureResponderEvent) => boolean {
  const openedAt = performance.now();
  const first = openingTouch();
  return (event) => {
    noteTouch(event);
    const { pageX, pageY } = event.nativeEvent;
    const isElsewhere = first && Math.hypot(pageX - first.x, pageY - first.y) > DOUBLE_PRESS_REACH;
    return performance.now() - openedAt < DOUBLE_PRESS_MS && !isElsewhere;
  };
}
