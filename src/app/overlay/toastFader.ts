import { Animated, Easing } from 'react-native';

interface ToastTiming {
  /** How long the toast stays fully shown; 0 keeps it until it is pressed. */
  duration: number;
  delay: number;
  animation: boolean;
  opacityMax: number;
}

interface FadeListener {
  /** True from the start of a fade-in to its end. */
  animating(flag: boolean): void;
  hidden(): void;
}

const FADE_MS = 200;
const CURVE = Easing.bezier(0.25, 0.1, 0.25, 1);

/**
 * Fades the toast in and out. Hiding it during the fade-in does nothing; any other new fade
 * interrupts the running one.
 */
export function createToastFader(listener: FadeListener) {
  const opacity = new Animated.Value(0);
  let timing: ToastTiming | undefined;
  let animating = false;
  let pendingShow: ReturnType<typeof setTimeout> | undefined;
  let pendingHide: ReturnType<typeof setTimeout> | undefined;

  const setAnimating = (flag: boolean) => {
    animating = flag;
    listener.animating(flag);
  };

  let fades = 0;
  const fade = (toValue: number, easing: (time: number) => number, onEnd: () => void) => {
    fades += 1;
    const number = fades;
    Animated.timing(opacity, {
      toValue,
      easing,
      duration: timing?.animation ? FADE_MS : 0,
      useNativeDriver: true,
    }).start(({ finished }) => {
      if (number !== fades) return;
      // A window that opened or closed has moved the toast, which cuts the fade off.
      if (!finished) opacity.setValue(toValue);
      onEnd();
    });
  };

  const cancelPending = () => {
    clearTimeout(pendingShow);
    clearTimeout(pendingHide);
    pendingShow = undefined;
  };

  const hide = () => {
    cancelPending();
    if (animating || !timing) return;
    fade(0, Easing.in(CURVE), () => {
      // The next message may already be waiting for its turn.
      if (pendingShow) return;
      timing = undefined;
      listener.hidden();
    });
  };

  const show = ({ opacityMax, duration }: ToastTiming) => {
    if (animating) return;
    setAnimating(true);
    fade(opacityMax, Easing.out(CURVE), () => {
      setAnimating(false);
      if (duration > 0) pendingHide = setTimeout(hide, duration);
    });
  };

  return {
    opacity,
    hide,
    show(next: ToastTiming) {
      cancelPending();
      timing = next;
      pendingShow = setTimeout(() => {
        pendingShow = undefined;
        show(next);
      }, next.delay);
    },
  };
}
