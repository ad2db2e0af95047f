import { readFile } from './files';
import type { SharedFile } from './shareSheet';

export type { SharedFile };

/** The browser saves the file among the user's downloads. */
export async function shareFile({ path, contentType }: SharedFile): Promise<void> {
  const address = URL.createObjectURL(new Blob([await readFile(path)], { type: contentType }));
  const link = document.createElement('a');
  link.href = address;
  link.download = path.slice(path.lastIndexOf('/') + 1);
  link.click();
  URL.revokeObjectURL(address);
}

/** Where the browser has no share sheet, the text goes to the clipboard. */
export async function shareText(text: string, title?: string): Promise<{ isCopied: boolean }> {
  if (!navigator.share) {
    await navigator.clipboard.writeText(text);
    return { isCopied: true };
  }
  await navigator.share({ text, title }).catch((error: unknown) => {
    const dismissed = error instanceof DOMException && error.name === 'AbortError';
    if (!dismissed) throw error;
  });
  return { isCopied: false };
}
