import { getDocumentAsync } from 'expo-document-picker';

interface PickedDocument {
  name: string;
  /** To be read with `readFile`. */
  address: string;
}

/**
 * Null when the user closes the picker without a choice. The document is read where it is: a copy would stay on
 * the phone, and the app would stand still until the copy is made, also while a document comes over the line.
 */
export async function pickDocument(contentTypes: string[]): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({
    type: contentTypes,
    base64: false,
    copyToCacheDirectory: false,
  });
  const picked = assets?.[0];
  return picked ? { name: picked.name, address: picked.uri } : null;
}
