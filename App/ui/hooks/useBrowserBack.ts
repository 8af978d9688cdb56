/** A phone's back button reaches the app by itself. */
export function useBrowserBack(_isTaken: boolean, _onBack: () => void): void {}
