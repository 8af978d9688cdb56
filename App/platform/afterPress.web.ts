/** Browsers take the focus from a field as soon as a press begins, and its click only follows at the end. */
export function afterPress(run: () => void): void {
  const runAfterClick = () => setTimeout(run, 0);
  if (document.querySelector(':active')) addEventListener('mouseup', runAfterClick, { once: true, capture: true });
  else runAfterClick();
}
