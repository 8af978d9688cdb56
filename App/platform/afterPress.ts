/** Runs once a press that is under way has ended and done what it does. */
export const afterPress = (run: () => void): void => {
  // A press on a phone doesn't take the focus from a field.
  setTimeout(run, 0);
};
