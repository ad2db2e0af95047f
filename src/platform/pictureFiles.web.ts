import type { NamedFile, TakenPhoto } from './pictureFiles';

export { deletePhotos } from './browser/photoFiles';
export type { NamedFile, TakenPhoto };

/** The page holds its photos until it closes. */
export const isPhotoStored = (_: Pick<NamedFile, 'uri'>): boolean => true;

/** A form with one field for each file. */
export async function fileForm(files: Record<string, NamedFile | undefined>): Promise<FormData> {
  const form = new FormData();
  for (const [field, named] of Object.entries(files)) {
    if (!named) continue;
    const content = await (await fetch(named.uri)).blob();
    form.append(field, new File([content], named.name, { type: named.type }));
  }
  return form;
}
