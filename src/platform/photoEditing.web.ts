import { savePhoto } from './browser/photoFiles';
import type { TakenPhoto } from './pictureFiles';

/** Makes the photo's file smaller, at the same size in pixels. The quality is a percentage. */
export async function compressPhoto(
  { uri, width, height }: TakenPhoto,
  quality: number,
): Promise<TakenPhoto> {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  canvas.getContext('2d')?.drawImage(picture, 0, 0);
  return { ...(await savePhoto(canvas, quality / 100)), base64: undefined };
}
