import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { useFocus } from '../../../ui/hooks/useFocus';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useReturns } from '../../../ui/hooks/useReturns';
import { type Connection, useConnection } from '../useConnection';

interface DetailRequest extends Connection {
  reload: () => void;
}

interface DetailOptions {
  isHere: boolean;
  request: () => void;
  /** Another opening asks again for a record that is here: it may have changed, or lack what could not be had before. */
  isRenewed?: boolean;
  /** So does every return to its screen: what one has come back from may have changed it. */
  isRenewedOnReturn?: boolean;
  /** What is here isn't shown when the screen opens without a connection. */
  isHiddenOffline?: boolean;
}

/**
 * Asks for a record that isn't here: when its screen opens, and again when one returns to it or the connection is back.
 * What the slice is loading then may be another screen's record, or an answer that never comes.
 */
export function useDetailRequest(
  id: string | number,
  { isHere, request, isRenewed, isRenewedOnReturn, isHiddenOffline }: DetailOptions,
): DetailRequest {
  const navigation = useNavigation();
  const isConnected = useIsConnected();
  const connection = useConnection();
  const isShown = isHere && (connection.isOnline || !isHiddenOffline);
  const returns = useReturns();
  const askedAfter = useRef(returns);
  const reload = () =>
    connection.whenOnline(() => {
      askedAfter.current = returns;
      request();
    });
  // Before the screen renders, or it would begin by saying that there is nothing.
  useLayoutEffect(() => {
    if (!isHere || isRenewed || isRenewedOnReturn) reload();
  }, [String(id)]);
  useFocus((isOpening) => {
    const isOutdated = isRenewedOnReturn || (isRenewed && askedAfter.current !== returns);
    if (!isOpening && (!isShown || isOutdated)) reload();
  });
  // What was on its way when the connection went may never come, and what is here may be of hours ago. Elsewhere the return
  // to this screen asks.
  useOnChange(`${isConnected} ${returns}`, () => {
    const isOutdated = isConnected && (isRenewed || (isRenewedOnReturn && askedAfter.current !== returns));
    if ((!isShown || isOutdated) && navigation.isFocused()) reload();
  });
  return { ...connection, isOnline: connection.isOnline || isShown, reload };
}
