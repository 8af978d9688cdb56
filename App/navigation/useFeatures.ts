import { useEffect, useState } from 'react';
import { joinFeatures } from '../core/store/storeAccess';
import { afterPaint } from '../ui/hooks/useAfterPaint';
import type { Feature } from './feature';

/** Runs the modules of the university's features, which takes time that no first screen has. */
export const runFeatures = (): readonly Feature[] => (require('../features') as typeof import('../features')).features;

let loaded: readonly Feature[] | undefined;

/** Brings the features into the app, with their slices and workflows. */
export function loadFeatures(): readonly Feature[] {
  joinFeatures();
  loaded = runFeatures();
  return loaded;
}

/** The script goes on after the app is closed: the next opening has another store, which the features join anew. */
export function forgetFeatures(): void {
  loaded = undefined;
}

/** The features, once the place that needs them first is painted. */
export function useFeatures(): readonly Feature[] | undefined {
  const [features, setFeatures] = useState(loaded);
  useEffect(() => (features ? undefined : afterPaint(() => setFeatures(loadFeatures()))), []);
  return features;
}
