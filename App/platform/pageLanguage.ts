/** A phone's screen reader knows the language of its apps. */
export const setPageLanguage = (_language: string): void => undefined;
