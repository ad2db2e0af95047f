import type { StyleProp, TextStyle } from 'react-native';
import { AppText } from '@/components/AppText';
import { useCountUp } from '@/views/velmo/components/useCountUp';
import { formatCompact } from './gameDisplayHelpers';

interface BalanceFigureProps {
  /** Undefined until the service has told it. */
  value: number | undefined;
  format?: (value: number) => string;
  /** Whether the user sees the header. Only then does the figure count up. */
  isSeen: boolean;
  style: StyleProp<TextStyle>;
}

export function BalanceFigure({ value, style, ...counting }: BalanceFigureProps) {
  if (value === undefined) return <FigureText text="–" style={style} />;
  return <CountedFigure value={value} style={style} {...counting} />;
}

function CountedFigure({
  value,
  format = formatCompact,
  isSeen,
  style,
}: BalanceFigureProps & { value: number }) {
  return <FigureText text={useCountUp(value, format, { isSeen })} style={style} />;
}

/** The header's height is fixed, so its texts don't grow with the setting of the phone. */
const FigureText = ({ text, style }: { text: string; style: StyleProp<TextStyle> }) => (
  <AppText
    weight="strong"
    numberOfLines={1}
    adjustsFontSizeToFit
    maxFontSizeMultiplier={1}
    style={style}
  >
    {text}
  </AppText>
);
