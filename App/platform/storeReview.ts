/** Asks for a review inside the app; tells whether the phone could ask. */
export async function askForReview(): Promise<boolean> {
  const { isAvailableAsync, requestReview } = await import('expo-store-review');
  if (!(await isAvailableAsync())) return false;
  await requestReview();
  return true;
}
