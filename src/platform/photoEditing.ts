import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { TakenPhoto } from './pictureFiles';

/** Makes the photo's file smaller, at the same size in pixels. The quality is a percentage. */
export async function compressPhoto({ uri }: TakenPhoto, quality: number): Promise<TakenPhoto> {
  const photo = await ImageManipulator.manipulate(uri).renderAsync();
  return photo.saveAsync({ format: SaveFormat.JPEG, compress: quality / 100 });
}

/** As good as the camera's own file, and much smaller than without any loss. */
const TURNED_QUALITY = 0.92;

/** Turns a photo by a quarter, clockwise. */
export async function rotatePhoto({ uri }: TakenPhoto): Promise<TakenPhoto> {
  const photo = await ImageManipulator.manipulate(uri).rotate(90).renderAsync();
  return photo.saveAsync({ format: SaveFormat.JPEG, compress: TURNED_QUALITY, base64: true });
}
