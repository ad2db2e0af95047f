import { useState } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { colors, fontSize, fontWeight } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { alignStart } from '@/platform/alignText';
import { useFontToFit } from '@/platform/fontToFit';
import { withCoinFont } from './coinSigns';
import { spokenText } from './spokenText';
import { withLocaleUpperCase } from './upperCase';

export interface AppTextProps extends TextProps {
  size?: keyof typeof fontSize;
  weight?: keyof typeof fontWeight;
  /** Any colour of the theme by its name. */
  tone?: keyof typeof colors;
  /** The small label over a field or a figure. */
  caption?: boolean;
}

/** Android goes on telling the last label of a text that has lost it, unless it gets an empty one. */
function useClearedLabel(label: string | undefined): string | undefined {
  const [hadLabel, setHadLabel] = useState(label !== undefined);
  if (label !== undefined && !hadLabel) setHadLabel(true);
  return label ?? (hadLabel ? '' : undefined);
}

/** Every text of the app. `style` wins over the other props. */
export function AppText({ size, weight, tone, caption, style, ...text }: AppTextProps) {
  const { fontFamily, tag } = useTranslation();
  const fitting = useFontToFit(text.adjustsFontSizeToFit);
  const words = withLocaleUpperCase(text.children, [caption && styles.caption, style], tag);
  const label = useClearedLabel(text.accessibilityLabel ?? spokenText(text.children));
  return (
    <Text
      {...text}
      accessibilityLabel={label}
      ref={fitting}
      style={[
        styles.defaultStyle,
        { fontFamily },
        caption && styles.caption,
        size && { fontSize: fontSize[size] },
        weight && { fontWeight: fontWeight[weight] },
        tone && { color: colors[tone] },
        style,
      ]}
    >
      {fontFamily ? words : withCoinFont(words)}
    </Text>
  );
}

const styles = StyleSheet.create({
  // All digits are equally wide, so that figures in columns line up and those that change stand still.
  defaultStyle: { ...alignStart, color: colors.text, fontVariant: ['tabular-nums'] },
  caption: { fontSize: fontSize.tiny, color: colors.quiet, textTransform: 'uppercase' },
});
