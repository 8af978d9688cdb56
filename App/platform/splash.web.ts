/** The page draws the launch picture itself, before any script has arrived. */
export function keepSplash(): void {}

export function hideSplash(): void {
  document.getElementById('splash')?.classList.add('gone');
}
