import { colors } from '@/config/theme';
import { film, inFolder, picture } from '../drawing';
import { gem } from '../motifs';
import { emoji, sign } from '../svg';

const icon = (size: number, name: string, color: string = colors.text) =>
  picture(size, size, sign(name, { size, color }));

const card = (main: string) =>
  picture(
    336,
    190.4,
    `<rect width="336" height="190.400" rx="18" fill="${colors.raised}"/>${emoji(main, { x: 108, y: 35, size: 120 })}`,
  );

export const verification = inFolder('src/static/kycAction', {
  'loading.gif': film(120, 120, {
    frames: [emoji('identification-card', { x: 10, y: 10, size: 100 })],
    frameTime: 2000,
    ground: colors.ground,
    colors: 64,
  }),
  'iconBack.png': icon(30, 'caret-left-bold'),
  'iconCheck.png': icon(24, 'check-circle-fill', colors.action),
  'iconUnCheck.png': icon(24, 'circle-bold', colors.quiet),
  'iconClose.png': icon(24, 'x-bold'),
  'iconInfor.png': icon(30, 'info-bold', colors.quiet),
  'iconID.png': icon(30, 'identification-card', colors.quiet),
  'iconPhone.png': icon(30, 'device-mobile', colors.quiet),
  'iconShutter.png': icon(55, 'camera-fill', colors.onAction),
  'iconNote1.png': icon(52, 'user-focus-fill', colors.action),
  'iconNote2.png': icon(52, 'identification-card-fill', colors.action),
  'iconNote3.png': icon(52, 'camera-fill', colors.action),
  'iconNote4.png': icon(52, 'shield-check-fill', colors.action),
  'img1Side.png': card('passport-control'),
  'imgFront.png': card('identification-card'),
  'imgBack.png': card('credit-card'),
  'imgSelfie.png': picture(200, 200, emoji('selfie', { x: 0, y: 0, size: 200 })),
  'imgNotice.png': picture(200, 150, emoji('loudspeaker', { x: 25, y: 0, size: 150 })),
  'frame.png': picture(45, 760, `<rect width="45" height="760" fill="${colors.ground}"/>`, 1),
  'frameAction.png': picture(
    360,
    760,
    `<rect x="24" y="90" width="312" height="540" rx="28" fill="none" stroke="${colors.action}" stroke-width="3"/>`,
    1,
  ),
  'imgDiamond.png': picture(60, 60, gem(colors.action, { size: 60 })),
  'imgGem.png': picture(60, 60, gem(colors.second, { size: 60 })),
  'flagNigerian.png': picture(
    32,
    24,
    '<path d="M0 0H32V24H0Z" fill="#fff"/><path d="M0 0H10.700V24H0ZM21.300 0H32V24H21.300Z" fill="#008751"/>',
  ),
});
