import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useIsConnected } from '../../../core/config/useIsConnected';
import WebViewActions from '../../../core/menu/webviewSlice';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useLatest } from '../../../ui/hooks/useLatest';

/**
 * The entry that a screen of own content was opened with, and its sections. These screens share their place in the
 * store: back on one of them, its sections are asked for again when another one's have taken it, or when they failed.
 */
export function useOwnContent() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { childData, ownContentId, ownContentDetail, ownContentLoading } = useSlice(
    'webview',
    'childData',
    'ownContentId',
    'ownContentDetail',
    'ownContentLoading',
  );

  const [entry] = useState(childData);
  const isRequested = useRef(false);
  const isConnected = useIsConnected();
  useEffect(() => {
    const id = entry?.own_content_id;
    const isThere = id === ownContentId && ownContentDetail;
    if (!isFocused || !id || (isRequested.current && isThere)) return;
    isRequested.current = true;
    dispatch(WebViewActions.ownContentDetailRequest(id));
  }, [isFocused, isConnected]);

  // The entry that is opened next may be in the store before this screen is left.
  const latestChild = useLatest(childData);
  useEffect(() => {
    if (!isFocused) return undefined;
    return () => {
      if (latestChild.current === entry) dispatch(WebViewActions.setWebViewData());
    };
  }, [isFocused]);

  return { entry, sections: ownContentDetail, isLoading: ownContentLoading };
}
