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

declare global {
  interface FormData {
    /** On the phone, a form takes a file by its address and reads it while it is sent. */
    append(field: string, file: NamedFile): void;
  }
}

/** Whether a photo is still there. A phone that runs out of space deletes some that an app has taken. */
export const isPhotoStored = ({ uri }: Pick<NamedFile, 'uri'>): boolean => new File(uri).exists;

/** A form with one field for each file. */
export async function fileForm(files: Record<string, NamedFile | undefined>): Promise<FormData> {
  const form = new FormData();
  for (const [field, file] of Object.entries(files)) {
    if (!file) continue;
    const { uri, type, name } = file;
    form.append(field, { uri, type, name });
  }
  return form;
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
