/**
 * Code that still doesn't come, although there is a connection, is gone with an earlier build, or a network's sign-in
 * page came in its place and the bundler keeps that. A new page has the right code.
 */
export async function loadPageAnew(): Promise<void> {
  const { href } = globalThis.location;
  const isOnline = await fetch(href, { cache: 'no-store' }).then(
    () => true,
    () => false,
  );
  if (isOnline) globalThis.location.reload();
}
