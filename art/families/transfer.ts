import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { kovaPurse } from '../motifs';
import { sign } from '../svg';

/** Of the wallet's forms and histories. */
export const transfer = inFolder('src/static/images_v2/transfer', {
  'sent.png': picture(
    20,
    25,
    sign('arrow-up-right-bold', { y: 2.5, size: 20, color: colors.danger }),
  ),
  'received.png': picture(
    20,
    25,
    sign('arrow-down-left-bold', { y: 2.5, size: 20, color: colors.action }),
  ),
  'refresh.png': picture(25, 25, sign('arrows-clockwise-bold', { x: 2.5, y: 2.5, size: 20 })),
  'checked.png': picture(22, 22, sign('check-circle-fill', { size: 22, color: colors.action })),
  'close.png': picture(22, 22, sign('x-bold', { x: 2, y: 2, size: 18 })),
  'done.png': picture(60, 60, kovaPurse({ size: 60 })),
});
