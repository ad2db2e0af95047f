/** The browser's window holds the focus until it has gone: keys typed while it fades would be lost. */
export function setInert(content: unknown, inert: boolean): void {
  if (content instanceof HTMLElement)
    content.closest('body > div')?.toggleAttribute('inert', inert);
}
