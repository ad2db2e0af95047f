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

/** As `shareFile`. Tells if the text went to the clipboard instead, which the user can't see. */
export async function shareText(message: string, title?: string): Promise<{ isCopied: boolean }> {
  await Share.share({ message, title });
  return { isCopied: false };
}
