/** In which language a screen reader pronounces the page. */
export function setPageLanguage(language: string): void {
  document.documentElement.lang = language;
}
