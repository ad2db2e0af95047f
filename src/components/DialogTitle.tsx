import { AppText, type AppTextProps } from './AppText';
import { confirmModalStyles } from './confirmModalStyles';

/** The heading of a dialog. */
export const DialogTitle = ({ style, ...text }: AppTextProps) => (
  <AppText accessibilityRole="header" {...text} style={[confirmModalStyles.title, style]} />
);
