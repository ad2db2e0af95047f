import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Refusal } from '../server/refusal';

type Photos = Record<string, Uint8Array | undefined>;

export const MAX_PHOTO_BYTES = 12 * 1024 * 1024;
/** Four photos, and a little for the form around them. */
export const MAX_FORM_BYTES = 4 * MAX_PHOTO_BYTES + 10_000;

/** The first bytes of every JPEG file. */
const JPEG = [0xff, 0xd8, 0xff];

export function checkPhotos(photos: Photos): void {
  for (const photo of Object.values(photos)) {
    if (!photo) continue;
    if (photo.length > MAX_PHOTO_BYTES) throw new Refusal(413, 'img_too_large');
    if (!JPEG.every((byte, at) => photo[at] === byte)) throw new Refusal(400, 'This is no photo.');
  }
}

/** Holds the photos of users until they are checked. No address leads to them. */
export interface PhotoStore {
  /** Replaces those that the user has sent before. */
  put(userId: string, photos: Photos): void;
  remove(userId: string): void;
}

/** Without a folder nothing is kept. */
export function openPhotoStore(folder?: string): PhotoStore {
  const remove = (userId: string) => {
    if (folder) rmSync(join(folder, userId), { recursive: true, force: true });
  };
  return {
    remove,
    put(userId, photos) {
      remove(userId);
      if (!folder) return;
      mkdirSync(join(folder, userId), { recursive: true, mode: 0o700 });
      for (const [name, photo] of Object.entries(photos)) {
        if (photo) writeFileSync(join(folder, userId, `${name}.jpg`), photo, { mode: 0o600 });
      }
    },
  };
}
