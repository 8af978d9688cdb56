import { type Ref, useImperativeHandle, useRef } from 'react';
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
  onNavigate?: (state: PageState) => void;
  style?: StyleProp<ViewStyle>;
}

const isPage = (address: string) => /^(https?|about|blob):/i.test(address);

/** A page of the web inside a screen. */
export function WebPage({ ref, address, title, onNavigate, style }: WebPageProps) {
  const view = useRef<WebView>(null);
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
      onNavigationStateChange={({ url, canGoBack, canGoForward }) =>
        onNavigate?.({ address: url, canGoBack, canGoForward })
      }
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
