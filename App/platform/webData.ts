import { requireNativeModule } from 'expo';

interface WebData {
  clearWebData(): Promise<void>;
}

/** Signs the person out of all pages that were opened in the app, and empties what they have stored. */
export const clearWebData = async (): Promise<void> => requireNativeModule<WebData>('Traces').clearWebData();
