import { getDocumentAsync } from 'expo-document-picker';

interface PickedDocument {
  name: string;
  /** To be read with `readFile`. */
  address: string;
}

/** Null when the user closes the picker without a choice. */
export async function pickDocument(contentTypes: string[]): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({ type: contentTypes, base64: false });
  const picked = assets?.[0];
  return picked ? { name: picked.name, address: picked.uri } : null;
}
