import type { ReactNode } from 'react';
import { ConnectionErrorMessage } from '../../../ui/messages/ConnectionErrorMessage';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import type { Connection } from '../useConnection';

export interface ContentOrMessageProps extends Pick<Connection, 'isOnline' | 'setIsWaiting'> {
  /** Runs when the offline message's button has waited. A screen that asks by itself as soon as it can needs none. */
  reload?: () => void;
  isLoading: boolean;
  isServiceError: boolean;
  /** Nothing while there is no record. */
  children: ReactNode;
}

/** The content of a screen that shows one record, or what to tell in its place. */
export function ContentOrMessage({
  isOnline,
  setIsWaiting,
  reload,
  isLoading,
  isServiceError,
  children,
}: ContentOrMessageProps) {
  if (!isOnline) return <ConnectionErrorMessage setLoading={setIsWaiting} onConnectionCheck={reload} />;
  if (children || isLoading) return children;
  return isServiceError ? <ServiceErrorMessage /> : <ErrorMessage />;
}
