import { Directory, File, Paths } from 'expo-file-system';

/** A photo as the camera gives it. */
export interface TakenPhoto {
  uri: string;
  width: number;
  height: number;
  base64?: string;
}

export interface NamedFile {
  uri: string;
  type: string;
  name: string;
}

/** Files to send, and how many bytes they have together. */
export interface FileForm {
  form: FormData;
  size: number;
}

/** Whether a photo is still there. A phone that runs out of space deletes some that an app has taken. */
export const isPhotoStored = ({ uri }: Pick<NamedFile, 'uri'>): boolean => new File(uri).exists;

/** A form with one field for each file. */
export async function fileForm(files: Record<string, NamedFile | undefined>): Promise<FileForm> {
  const form = new FormData();
  let size = 0;
  for (const [field, named] of Object.entries(files)) {
    if (!named) continue;
    const file = new File(named.uri);
    size += file.size;
    // The form would otherwise tell the file's name on the phone. It is read only when it is sent.
    form.append(field, Object.defineProperty(file, 'name', { value: named.name }));
  }
  return { form, size };
}

/** The folders in which the camera and the encoder put their files. */
const FOLDERS = ['Camera', 'ImageManipulator'];

/** Deletes all photos that the app has taken. */
export function deletePhotos(): void {
  for (const name of FOLDERS) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
