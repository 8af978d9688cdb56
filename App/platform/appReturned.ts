import { AppState } from 'react-native';

/** Android also reports one for each question of its own, even where it answers that itself. */
const SHORT_BREAK = 1_000;

/** Calls the listener each time the person comes back to the app. */
export function onAppReturned(listener: () => void): () => void {
  let leftAt = Number.POSITIVE_INFINITY;
  const changes = AppState.addEventListener('change', (state) => {
    if (state === 'background') leftAt = Date.now();
    if (state !== 'active') return;
    const isBack = Date.now() - leftAt > SHORT_BREAK;
    leftAt = Number.POSITIVE_INFINITY;
    if (isBack) listener();
  });
  return () => changes.remove();
}
