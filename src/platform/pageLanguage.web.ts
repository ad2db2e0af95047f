/** Tells the browser the language: Chinese and Japanese write the same signs differently, for example. */
export function setPageLanguage(tag: string): void {
  document.documentElement.lang = tag;
}
