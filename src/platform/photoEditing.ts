import { File, FileMode } from 'expo-file-system';
import {
  ImageManipulator,
  type ImageManipulatorContext,
  SaveFormat,
  type SaveOptions,
} from 'expo-image-manipulator';
import type { TakenPhoto } from './pictureFiles';

/** The last two bytes of each JPEG file. */
const END_MARK = '255,217';

function isWhole(uri: string): boolean {
  const file = new File(uri).open(FileMode.ReadOnly);
  try {
    file.offset = Math.max(0, (file.size ?? 0) - 2);
    return file.readBytes(2).join() === END_MARK;
  } finally {
    file.close();
  }
}

/** On a full disk, the phone saves a part of the photo and reports no error. This rejects then. */
async function save(edited: ImageManipulatorContext, options: SaveOptions): Promise<TakenPhoto> {
  const photo = await edited.renderAsync();
  const saved = await photo.saveAsync({ ...options, format: SaveFormat.JPEG });
  if (!isWhole(saved.uri)) throw new Error('The phone has no room for the photo');
  return saved;
}

/** Makes the photo's file smaller, at the same size in pixels. The quality is a percentage. */
export const compressPhoto = ({ uri }: TakenPhoto, quality: number): Promise<TakenPhoto> =>
  save(ImageManipulator.manipulate(uri), { compress: quality / 100 });

/** As good as the camera's own file, and much smaller than without any loss. */
const TURNED_QUALITY = 0.92;

/** Turns a photo by a quarter, clockwise. */
export const rotatePhoto = ({ uri }: TakenPhoto): Promise<TakenPhoto> =>
  save(ImageManipulator.manipulate(uri).rotate(90), { compress: TURNED_QUALITY, base64: true });
