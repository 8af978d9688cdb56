import { AppState } from 'react-native';

/** Calls the listener each time the person comes back to the app, with how long they were away. */
export function onAppReturned(listener: (absence: number) => void): () => void {
  let leftAt: number | undefined;
  const changes = AppState.addEventListener('change', (state) => {
    // An iPhone's app is "inactive" while something only lies over it.
    if (state === 'background') leftAt ??= Date.now();
    if (state !== 'active' || leftAt === undefined) return;
    const absence = Date.now() - leftAt;
    leftAt = undefined;
    listener(absence);
  });
  return () => changes.remove();
}
