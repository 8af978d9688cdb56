/*
 * Shows the web page of the current entry and obeys the bar below it. The bar's presses arrive as
 * flags in the webview slice; useRequest carries each one out on the page's handle and resets it.
 * Each navigation inside the page goes back to the slice as canGoBack and canGoForward, while the
 * current address stays in a ref for sharing. An entry without a usable address gets an error
 * message in place of the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import WebViewActions from '../../../core/menu/webviewSlice';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { allowedLink } from '../../../platform/allowedLink';
import { shareLink } from '../../../platform/share';
import { leavePage, type PageState, WebPage, type WebPageHandle } from '../../../platform/WebPage';
import { Button } from '../../../ui/buttons/Button';
import { EntryHeader } from '../../../ui/headers/EntryHeader';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { openOutside } from '../../../ui/openOutside';
import { ScreenView } from '../../../ui/screens/ScreenView';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    outside: { alignSelf: 'center', padding: dimensions.margin_s },
    page: { flex: 1 },
    message: { marginTop: dimensions.margin_xxl },
  });

/** Carries out what the bar under the page asks for. */
function useRequest(isAsked: boolean, carryOut: () => void, done: () => { type: string }) {
  const dispatch = useAppDispatch();
  // Runs when the flag changes, and done sets it back. Without that reset a second press would
  // change nothing, and the effect wouldn't run again.
  useEffect(() => {
    if (!isAsked) return;
    carryOut();
    dispatch(done());
  }, [isAsked]);
}

/** None where the text is no address of a page. */
function pageAddress(url = ''): string | undefined {
  // allowedLink throws on an address it doesn't accept. Turning that into undefined lets the
  // screen show its error message instead of failing while it renders.
  try {
    return allowedLink(url);
  } catch {
    return undefined;
  }
}

export function WebViewScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { childData, back, forward, refresh, share } = useSlice(
    'webview',
    'childData',
    'back',
    'forward',
    'refresh',
    'share',
  );
  // The screen under this one may clear the entry in the store when it is left.
  const [entry] = useState(childData);
  // Comes from the entry kept at mount, so it stays the same while the user moves through the
  // page, and WebPage isn't given a new address on each step.
  const firstAddress = pageAddress(entry?.url);
  // Follows the user from page to page. A ref is enough, as nothing drawn depends on it.
  const address = useRef(firstAddress);
  const page = useRef<WebPageHandle>(null);

  const sharePage = () => {
    // With no address there is nothing to share, yet useRequest still resets the flag.
    if (!address.current) return;
    shareLink({ url: address.current, title: t('share_tag') }).catch((error: unknown) =>
      console.log('Error al compartir', error),
    );
  };
  // The handle is null while no page is shown; the optional call then does nothing and the request
  // still counts as done.
  useRequest(back, () => page.current?.goBack(), WebViewActions.resetWebViewBack);
  useRequest(forward, () => page.current?.goForward(), WebViewActions.resetWebViewForward);
  useRequest(refresh, () => page.current?.reload(), WebViewActions.resetWebViewRefresh);
  useRequest(share, sharePage, WebViewActions.resetWebViewShare);

  // Called by WebPage as the user moves about. After going from a first page to a second, the bar
  // can enable back, and share sends the second address.
  const handleNavigation = ({ canGoBack, canGoForward, address: current }: PageState) => {
    dispatch(WebViewActions.setCanGoBack(canGoBack));
    dispatch(WebViewActions.setCanGoForward(canGoForward));
    address.current = current;
  };
  // One way out for both the screen's and the header's back action, so that each passes through
  // leavePage.
  const close = () => leavePage(navigation.goBack);
  // The button for opening outside exists on the web platform alone and uses the first address,
  // not the one reached since. isOwn holds for entries that have an id.
  return (
    <ScreenView goBack={close}>
      <EntryHeader entry={entry} goBack={close} close />
      {/* Some pages refuse to be shown inside another one, and the browser doesn't tell which. */}
      {Platform.OS === 'web' && firstAddress && (
        <Button
          icon={images.externalLink}
          label={t('webview_open_outside')}
          onPress={() => openOutside(firstAddress)}
          style={styles.outside}
          small
        />
      )}
      {firstAddress ? (
        <WebPage
          ref={page}
          address={firstAddress}
          title={entry?.title ?? undefined}
          isOwn={entry?.id !== undefined}
          onNavigate={handleNavigation}
          style={styles.page}
        />
      ) : (
        <ServiceErrorMessage style={styles.message} />
      )}
    </ScreenView>
  );
}
