/** Nothing to do: phones take the language from their own settings. */
export function setPageLanguage(_language: string): void {}
