import type { StyleProp, TextStyle } from 'react-native';
import { AppText } from '@/components/AppText';
import { useCountUp } from '@/views/velmo/components/useCountUp';
import type { HeaderStatRow } from '@/views/velmo/tables/headerRows';
import { formatCompact } from './gameDisplayHelpers';

interface BalanceFigureProps {
  name: HeaderStatRow['name'];
  /** Undefined until the service has told it. */
  value: number | undefined;
  /** Whether the user sees the header. Only then does the figure count up. */
  isSeen: boolean;
  style: StyleProp<TextStyle>;
}

export function BalanceFigure({ value, ...figure }: BalanceFigureProps) {
  if (value === undefined) return <FigureText text="–" {...figure} />;
  return <CountedFigure value={value} {...figure} />;
}

function CountedFigure({ value, isSeen, ...figure }: BalanceFigureProps & { value: number }) {
  // Each unit of energy counts, so it is shown in full.
  const format = figure.name === 'Energy' ? String : formatCompact;
  return <FigureText text={useCountUp(value, format, { isSeen })} {...figure} />;
}

type FigureTextProps = Pick<BalanceFigureProps, 'name' | 'style'> & { text: string };

/** The header's height is fixed, so its texts don't grow with the setting of the phone. */
const FigureText = ({ name, text, style }: FigureTextProps) => (
  <AppText
    weight="strong"
    numberOfLines={1}
    adjustsFontSizeToFit
    maxFontSizeMultiplier={1}
    testID={`balance${name}`}
    style={style}
  >
    {text}
  </AppText>
);
