/*
 * Writes the texts of somebody past the first steps straight into the page's IndexedDB. The page
 * must already be on the app's origin, and an app that is running has to be reloaded to start from
 * them.
 */
import type { Page } from '@playwright/test';

/** What an app has stored whose person has been through the first steps and seen the notices. */
export async function storeFirstSteps(page: Page, preferences: Record<string, string> = {}) {
  // The function runs in the browser and sees no variables from here, so the entries go in as an
  // argument. Given preferences come last and replace the defaults.
  await page.evaluate(
    (texts) =>
      new Promise<void>((resolve, reject) => {
        const opening = indexedDB.open('campus-app');
        opening.onupgradeneeded = () => opening.result.createObjectStore('texts');
        opening.onerror = reject;
        opening.onsuccess = () => {
          const writing = opening.result.transaction('texts', 'readwrite');
          for (const [key, text] of texts) writing.objectStore('texts').put(text, `preference/${key}`);
          // Waits for the commit, so that a reload right afterwards finds the texts.
          writing.oncomplete = () => {
            opening.result.close();
            resolve();
          };
        };
      }),
    Object.entries({ onboarding_completed: 'true', checked_notices: '["101","102","103"]', ...preferences }),
  );
}
