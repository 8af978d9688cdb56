import { type CSSProperties, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { isWebAddress } from './links.web';
import type { WebPageProps } from './WebPage';

const frameStyle: CSSProperties = { flex: 1, border: 0, background: '#fff' };

const ALLOWED = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-modals allow-downloads';

/** A page of the app's own origin would reach the app and what it stores, so it is treated as from nowhere. */
const permissionsOf = (address: string) =>
  new URL(address, location.href).origin === location.origin ? ALLOWED : `${ALLOWED} allow-same-origin`;

/**
 * The browser tells nothing of a page from elsewhere but that one has loaded: its steps are counted, and once it is
 * left for another page its address isn't known. Its steps stand in the same history as those of the app.
 */
export function WebPage({ ref, address, title, onNavigate, style }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const steps = useRef({ at: -1, last: -1, asked: 1, historyLength: 0 });

  const countStep = () => {
    const { at, last, asked, historyLength } = steps.current;
    const isNew = asked === 0 && (history.length !== historyLength || at < last);
    const next = at + (isNew ? 1 : asked);
    steps.current = { at: next, last: isNew ? next : Math.max(last, next), asked: 0, historyLength: history.length };
    onNavigate?.({ address, canGoBack: next > 0, canGoForward: next < steps.current.last });
  };
  useImperativeHandle(ref, () => {
    const go = (by: number) => {
      steps.current.asked = by;
      history.go(by);
    };
    return {
      goBack: () => go(-1),
      goForward: () => go(1),
      reload: () => frame.current?.contentWindow?.location.replace(address),
    };
  }, [address]);

  return (
    <View style={style}>
      {/* A script in place of an address would run as part of the app. */}
      {isWebAddress(address) && (
        <iframe
          ref={frame}
          src={address}
          title={title ?? address}
          sandbox={permissionsOf(address)}
          onLoad={countStep}
          style={frameStyle}
        />
      )}
    </View>
  );
}

/** Steps over the page's own history, which the app's way back knows nothing of. */
export function leavePage(goBack: () => void): void {
  if (window.navigation?.canGoBack) window.navigation.back();
  else goBack();
}
