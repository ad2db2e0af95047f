/** Only the browser has to know the language. A phone chooses the forms of letters by its own settings. */
export function setPageLanguage(_tag: string): void {}
