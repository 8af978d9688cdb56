import { useLayoutEffect } from 'react';
import { useFocus } from '../../../ui/hooks/useFocus';
import { type Connection, useConnection } from '../useConnection';

interface DetailRequest extends Connection {
  reload: () => void;
}

/** Asks for a record when its screen opens with another id; one that didn't come, also when one returns to the screen. */
export function useDetailRequest(
  id: string | number,
  { isMissing, request }: { isMissing: boolean; request: () => void },
): DetailRequest {
  const connection = useConnection();
  const reload = () => connection.whenOnline(request);
  // Before the screen is drawn, or the last record would show under the new id.
  useLayoutEffect(reload, [String(id)]);
  useFocus((isOpening) => {
    if (!isOpening && isMissing) reload();
  });
  return { ...connection, reload };
}
