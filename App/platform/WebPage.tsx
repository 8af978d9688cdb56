import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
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

const isPage = (address: string) => /^(https?|about|blob):/i.test(address);

function siteOf(address: string): string | undefined {
  try {
    return new URL(address).hostname.replace(/^www\./, '');
  } catch {
    return undefined;
  }
}

/** A page of the web inside a screen. */
export function WebPage({ ref, address, title, isOwn = false, onNavigate, style }: WebPageProps) {
  const view = useRef<WebView>(null);
  const [isOnSite, setOnSite] = useState(true);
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
    <WebView
      ref={view}
      source={{ uri: address }}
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
        openLink(url).catch(() => undefined);
        return false;
      }}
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
