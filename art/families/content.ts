import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { sign } from '../svg';

/** Of the pages that tell about the app. */
export const content = inFolder('src/static/images/content', {
  'open.png': picture(20, 20, sign('caret-up-bold', { size: 20, color: colors.action })),
  'closed.png': picture(20, 20, sign('caret-down-bold', { size: 20, color: colors.quiet })),
});
