import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

export interface SharedFile {
  path: string;
  contentType: string;
  title: string;
}

/** Resolves once the sheet has closed, whether or not the user sent the file anywhere. */
export function shareFile({ path, contentType, title }: SharedFile): Promise<void> {
  return shareAsync(path, { mimeType: contentType, dialogTitle: title });
}

/** As `shareFile`. */
export async function shareText(message: string, title?: string): Promise<void> {
  await Share.share({ message, title });
}
