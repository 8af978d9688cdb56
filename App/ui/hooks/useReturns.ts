import { useSyncExternalStore } from 'react';
import { countReturns, watchReturns } from '../../platform/appReturns';

/** How often the person has come back to the app after a long time: what was loaded before may be outdated. */
export const useReturns = (): number => useSyncExternalStore(watchReturns, countReturns);
