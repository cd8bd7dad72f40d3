/** Tells browsers and screen readers in which language the page is written. */
export function setPageLanguage(language: string): void {
  document.documentElement.lang = language
}
