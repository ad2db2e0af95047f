import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';
import { AnimatedView } from '@/platform/AnimatedView';
import type { EasingCurve, Motion } from '@/platform/motion';

interface HoppingPictureProps {
  source: ImageSourcePropType;
  /** Says what the balance is where no text does. */
  label?: string;
  size: number;
  /** The balance that the picture stands for. */
  value: number | undefined;
  /** Whether the user sees the header. Only then does the picture move. */
  isSeen: boolean;
  /** Lies on the picture. */
  children?: ReactNode;
}

const GROUND = { translateY: 0 };
const TOP = { translateY: -7 };
const RISING: EasingCurve = [0, 0, 0.2, 1];
const FALLING: EasingCurve = [0.8, 0, 1, 1];

const newHop = (): Motion => ({
  steps: [
    { from: GROUND, to: TOP, ms: 130, easing: RISING },
    { from: TOP, to: GROUND, ms: 170, easing: FALLING },
  ],
});

/** Hops once when its balance grows. */
export function HoppingPicture(props: HoppingPictureProps) {
  const { source, label, size, value, isSeen, children } = props;
  const [last, setLast] = useState(value);
  const [hop, setHop] = useState<Motion>();
  if (value !== last) {
    setLast(value);
    if (isSeen && value !== undefined && last !== undefined && value > last) setHop(newHop());
  }
  return (
    <AnimatedView motion={hop}>
      <Image
        source={source}
        accessible={label !== undefined}
        accessibilityLabel={label}
        fadeDuration={0}
        style={{ width: size, height: size }}
      />
      {children}
    </AnimatedView>
  );
}
