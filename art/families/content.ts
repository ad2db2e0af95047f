import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { sign } from '../svg';

/** Of the pages that tell about the app. */
export const content = inFolder('src/static/images/content', {
  'open.png': picture(20, 20, sign('caret-up-bold', { size: 20, color: colors.action })),
  'closed.png': picture(20, 20, sign('caret-down-bold', { size: 20, color: colors.quiet })),
  'leave-website.png': picture(
    50,
    50,
    `<circle cx="25" cy="25" r="24" fill="${colors.raised}" stroke="${colors.line}" stroke-width="2"/>${sign('arrow-left-bold', { x: 13, y: 13, size: 24 })}`,
  ),
});
