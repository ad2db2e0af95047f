import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { SLIDER_FILLED_COLOR, SLIDER_REST_COLOR, SLIDER_THUMB_COLOR } from '@/config/colorPalette';
import { controlSize, radius } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';

interface AmountSliderProps {
  /** The amount may have a fraction; the slider moves in whole steps. */
  value: number;
  min?: number;
  max: number;
  step?: number;
  onChange: (value: number) => void;
  /** Already translated. */
  label: string;
}

/**
 * The thumb follows a sideways movement that begins anywhere on the slider. A touch alone changes
 * nothing, so nobody changes the amount by scrolling the page.
 */
export function AmountSlider({
  value,
  min = 0,
  max,
  step = 1,
  onChange,
  label,
}: AmountSliderProps) {
  const { direction } = useTranslation();
  const [width, setWidth] = useState(0);
  const start = useRef({ x: 0, y: 0, value: 0 });
  const wholeMax = Math.floor(max);
  const range = wholeMax - min;
  const within = (wanted: number) => Math.max(Math.min(wanted, wholeMax), min);
  const stepAt = (wanted: number) => within(min + Math.round((wanted - min) / step) * step);
  const position = within(Math.floor(value));
  const share = range > 0 ? (position - min) / range : 0;
  const travel = Math.max(width - THUMB, 1);

  const begin = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    start.current = { x: pageX, y: pageY, value: position };
    return false;
  };
  const isSideways = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    Math.abs(pageX - start.current.x) > Math.abs(pageY - start.current.y);
  const follow = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const moved = (pageX - start.current.x) * (direction === 'rtl' ? -1 : 1);
    const next = stepAt(start.current.value + (moved / travel) * range);
    if (next !== position) onChange(next);
  };
  const jump = Math.max(Math.round(range / 20), step);

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={min}
      aria-valuemax={wholeMax}
      aria-valuenow={position}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent: { actionName } }) =>
        onChange(stepAt(position + (actionName === 'increment' ? jump : -jump)))
      }
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponderCapture={begin}
      onMoveShouldSetResponder={isSideways}
      // The page must not scroll as well.
      onResponderGrant={() => true}
      onResponderTerminationRequest={() => false}
      onResponderMove={follow}
      testID="amountSlider"
      style={styles.area}
    >
      <View style={styles.track}>
        <View style={[styles.filled, { width: THUMB / 2 + share * travel }]} />
      </View>
      <View style={[styles.thumb, { start: share * travel }]} />
    </View>
  );
}

const THUMB = 20;
const TRACK = 6;

const styles = StyleSheet.create({
  area: { flex: 1, height: controlSize.touch, justifyContent: 'center' },
  track: {
    height: TRACK,
    borderRadius: radius.full,
    overflow: 'hidden',
    backgroundColor: SLIDER_REST_COLOR,
  },
  filled: { height: TRACK, backgroundColor: SLIDER_FILLED_COLOR },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: radius.full,
    backgroundColor: SLIDER_THUMB_COLOR,
  },
});
