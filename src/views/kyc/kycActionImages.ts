import flagNigerian from '@/static/kycAction/flagNigerian.png';
import frame from '@/static/kycAction/frame.png';
import frameAction from '@/static/kycAction/frameAction.png';
import iconBack from '@/static/kycAction/iconBack.png';
import iconCheck from '@/static/kycAction/iconCheck.png';
import iconID from '@/static/kycAction/iconID.png';
import iconInfor from '@/static/kycAction/iconInfor.png';
import iconNote1 from '@/static/kycAction/iconNote1.png';
import iconNote2 from '@/static/kycAction/iconNote2.png';
import iconNote3 from '@/static/kycAction/iconNote3.png';
import iconNote4 from '@/static/kycAction/iconNote4.png';
import iconPhone from '@/static/kycAction/iconPhone.png';
import iconUnCheck from '@/static/kycAction/iconUnCheck.png';
import img1Side from '@/static/kycAction/img1Side.png';
import imgBack from '@/static/kycAction/imgBack.png';
import imgDiamond from '@/static/kycAction/imgDiamond.png';
import imgFront from '@/static/kycAction/imgFront.png';
import imgGem from '@/static/kycAction/imgGem.png';
import imgSelfie from '@/static/kycAction/imgSelfie.png';
import gif from '@/static/kycAction/loading.gif';

/** The pictures that several pages of the identity verification share. */
export const kycActionImages = {
  flagNigerian,
  frame,
  frameAction,
  gif,
  iconBack,
  iconCheck,
  iconID,
  iconInfor,
  iconNote1,
  iconNote2,
  iconNote3,
  iconNote4,
  iconPhone,
  iconUnCheck,
  img1Side,
  imgBack,
  imgDiamond,
  imgFront,
  imgGem,
  imgSelfie,
} as const;
