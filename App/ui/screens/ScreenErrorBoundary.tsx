import type { ReactNode } from 'react';
import { Header } from '../headers/Header';
import { ErrorBoundary, type ErrorBoundaryProps } from '../messages/ErrorBoundary';
import { ScreenView } from './ScreenView';

const withWayBack = (message: ReactNode) => (
  <ScreenView>
    <Header />
    {message}
  </ScreenView>
);

/** In the place of a screen that fails stands a message with a way back. */
export const ScreenErrorBoundary = (props: Omit<ErrorBoundaryProps, 'fallback'>) => (
  <ErrorBoundary {...props} fallback={withWayBack} />
);
