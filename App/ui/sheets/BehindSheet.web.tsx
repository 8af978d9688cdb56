import type { PropsWithChildren } from 'react';

/** In a browser a sheet itself keeps everything out of what it covers. */
export const BehindSheet = ({ children }: PropsWithChildren) => children;
