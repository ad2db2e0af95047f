import type { TakenPhoto } from '../pictureFiles';

/** The browser keeps a photo in memory for as long as it has an address. */
const addresses = new Set<string>();

/** Quality goes from 0 to 1. */
export async function savePhoto(canvas: HTMLCanvasElement, quality: number): Promise<TakenPhoto> {
  const data = canvas.toDataURL('image/jpeg', quality);
  const uri = URL.createObjectURL(await (await fetch(data)).blob());
  addresses.add(uri);
  const { width, height } = canvas;
  return { uri, width, height, base64: data.slice(data.indexOf(',') + 1) };
}

/** Deletes all photos that the app has taken. */
export function deletePhotos(): void {
  for (const address of addresses) URL.revokeObjectURL(address);
  addresses.clear();
}
