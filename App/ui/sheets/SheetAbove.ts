import { createContext, type RefObject } from 'react';
import type { RootModalHandle } from '../../core/config/rootModalHandle';

/** Inside a sheet: the sheet that its content opens over it. */
export const SheetAbove = createContext<RefObject<RootModalHandle | null> | undefined>(undefined);
