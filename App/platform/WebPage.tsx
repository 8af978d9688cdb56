import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { secureAddress } from './allowedLink';
import { BuildConfig } from './BuildConfig';
import { openLink } from './links';

export interface PageState {
  /** The address of the page on show, where it can be told. */
  address: string;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebPageHandle {
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  /** The first address. Another one later loads the view anew, and what was typed on its page is lost. */
  address: string;
  title?: string;
  /** One of the university's own pages: its site may ask for the position. */
  isOwn?: boolean;
  onNavigate?: (state: PageState) => void;
  style?: StyleProp<ViewStyle>;
}

/** Whether the phone shows the page here: one without encryption is left to the browser. */
const isPage = (address: string) => /^(https?|about|blob):/i.test(address) && secureAddress(address) === address;

/** A player that is made to lie in other pages plays only where it is told in which. */
const toSource = (address: string) => ({
  uri: secureAddress(address),
  ...(/\/embed\//.test(address) && { headers: { Referer: `https://${BuildConfig.MYAPP_ID}` } }),
});

function siteOf(address: string): string | undefined {
  try {
    return new URL(address).host.replace(/^www\./, '');
  } catch {
    return undefined;
  }
}

const LOOP = 10_000;

/** Tells whether the same happens again so soon that it would go on forever. */
function useLoopGuard() {
  const times = useRef(new Map<string, number>());
  return (event: string): boolean => {
    const last = times.current.get(event) ?? Number.NEGATIVE_INFINITY;
    times.current.set(event, Date.now());
    return Date.now() - last < LOOP;
  };
}

/** A page of the web inside a screen. */
export function WebPage({ ref, address, title, isOwn = false, onNavigate, style }: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const [isOnSite, setOnSite] = useState(true);
  const [restarts, setRestarts] = useState(0);
  const isLoop = useLoopGuard();
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      goForward: () => view.current?.goForward(),
      reload: () => view.current?.reload(),
    }),
    [],
  );
  return (
    // Without a type for more properties the library's own ones allow none.
    <WebView<object>
      key={restarts}
      ref={view}
      source={toSource(address)}
      onNavigationStateChange={({ url, canGoBack, canGoForward }) => {
        setOnSite(siteOf(url) === siteOf(address));
        onNavigate?.({ address: url, canGoBack, canGoForward });
      }}
      // Android asks the person for the app alone: once that may use the position, each page here could.
      geolocationEnabled={isOwn && isOnSite}
      // On Android plugins/withoutPageCamera refuses it.
      mediaCapturePermissionGrantType="deny"
      originWhitelist={['*']}
      // Mail, phone and map links leave the page; what the app opens nowhere else isn't opened from here either.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (isPage(url) || isTopFrame === false) return true;
        const secure = secureAddress(url);
        // A site that came with encryption has it for its own links and redirections too, and the person stays signed in.
        if (secure !== url && siteOf(url) === siteOf(address) && !isLoop(url)) {
          view.current?.injectJavaScript(`location.href = ${JSON.stringify(secure)}; true`);
        } else {
          openLink(url).catch(() => undefined);
        }
        return false;
      }}
      // Else Android opens a link with a target in the phone's browser, where the person isn't signed in.
      setSupportMultipleWindows={false}
      // Phones end pages to save memory. What Android leaves of one can't load it again.
      onContentProcessDidTerminate={() => isLoop('end') || view.current?.reload()}
      onRenderProcessGone={() => isLoop('end') || setRestarts((last) => last + 1)}
      javaScriptEnabled
      domStorageEnabled
      androidLayerType="hardware"
      accessibilityLabel={title}
      style={style}
    />
  );
}

/** Leaves the screen of a page with its own way back. */
export const leavePage = (goBack: () => void): void => goBack();
