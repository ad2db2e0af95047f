import type { HttpAnswer } from './contract/httpAnswer';

/** How requests go out and answers come in. Rejects if no answer comes, whatever the reason. */

interface Transport {
  headers: Record<string, string>;
  signal: AbortSignal;
  /**
   * Called whenever something moves: with the number of bytes that have gone out so far, and with 0 once the
   * answer comes in.
   */
  onProgress: (sent: number) => void;
}

export async function postText(
  address: string,
  body: string | undefined,
  { headers, signal, onProgress }: Transport,
): Promise<HttpAnswer<string>> {
  const response = await fetch(address, { method: 'POST', headers, body, signal });
  const answer = { status: response.status, headers: response.headers };
  if (!response.body) return { ...answer, data: await response.text() };
  const reader = response.body.getReader();
  const decoder = new TextDecoder();
  const pieces: string[] = [];
  for (;;) {
    onProgress(0);
    const { done, value } = await reader.read();
    pieces.push(decoder.decode(value, { stream: !done }));
    if (done) return { ...answer, data: pieces.join('') };
  }
}

/** For files, which can take minutes: `fetch` doesn't tell how much has gone out. */
export const postForm = (
  address: string,
  form: FormData,
  { headers, signal, onProgress }: Transport,
): Promise<HttpAnswer<string>> =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.upload.onprogress = ({ loaded }) => onProgress(loaded);
    request.onload = () => resolve({ status: request.status, data: request.responseText });
    // It also comes after `load`, and then does nothing any more.
    request.onloadend = () => reject(new Error('No answer'));
    signal.addEventListener('abort', () => request.abort());

    request.open('POST', address);
    // It adds the form's `Content-Type` itself, since that names the border between the files.
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.send(form);
  });
