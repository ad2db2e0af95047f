/**
 * Code that still doesn't come, although there is a connection, is gone with an earlier build, or a network's sign-in
 * page came in its place and the bundler keeps that. A new page has the right code. In development the code has a
 * mistake, and the page stays: the console says which.
 */
export async function loadPageAnew(): Promise<void> {
  if (__DEV__) return;
  const { location } = globalThis;
  try {
    const { ok } = await fetch(location.href, {
      cache: 'no-store',
      signal: AbortSignal.timeout(5000),
    });
    if (ok) location.reload();
  } catch {
    // Without a connection the page stays, and asks for the code again.
  }
}
