/*
 * Draws the home screen as one list: the mailbox button, rating card and message in its header,
 * then the chosen widgets, then a button to configure them. What appears is derived from the user,
 * webview and config parts of the store. While the user data is loading, an indicator takes the
 * place of the list and the chat button, but the chat sheet stays mounted beside that switch. Two
 * refs carry the commands: one scrolls the list to a widget, the other opens the chat sheet.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import UserActions from '../../core/user/userSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { Button } from '../../ui/buttons/Button';
import { ShadowView } from '../../ui/cards/ShadowView';
import { Loading } from '../../ui/messages/Loading';
import { showToast } from '../../ui/messages/showToast';
import { BackgroundContainer } from '../../ui/screens/BackgroundContainer';
import { ScreenView } from '../../ui/screens/ScreenView';
import type { BottomModalHandle } from '../../ui/sheets/BottomModal';
import { MenuMessage } from '../menu/MenuMessage';
import { MenuSdkHeader } from '../menu/MenuSdkHeader';
import getWidgetsWebview, { type Widget } from '../widgets/widgetRegistry';
import { ChatModal } from './ChatModal';
import { chatAddresses } from './chatAddresses';
import { HomeWidgets } from './HomeWidgets';
import { MailboxButton } from './MailboxButton';
import { RatingCard } from './RatingCard';

/**
 * Serves as the code in availableScreens, as the key of the webview entry and as the route to
 * navigate to, so the three have to stay the same value.
 */
const MAILBOX = ScreenCodes.services.communicationMailbox.main;
const WIDGETS_CONFIG = ScreenCodes.services.widgets;
/** In screen heights: once rendered, a widget stays, or it would load anew each time it is scrolled to. */
const KEPT_SCREENS = 100;

/**
 * The chat button is positioned absolutely and takes no space in the layout. listUnderChat
 * therefore pads the end of the list, or the last item could stay hidden beneath the button.
 */
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    list: { paddingBottom: dimensions.margin_l },
    listUnderChat: { paddingBottom: dimensions.size_112 },
    mailbox: { alignSelf: 'center', marginTop: dimensions.margin_xl, marginBottom: dimensions.margin_m },
    mailboxBorder: { borderWidth: dimensions.margin_s, borderColor: colors.info, borderRadius: 2000 },
    message: { marginTop: dimensions.margin_xl },
    config: { alignSelf: 'center', marginTop: dimensions.margin_xl, padding: dimensions.margin_s },
    chat: {
      position: 'absolute',
      right: dimensions.margin_l,
      bottom: dimensions.margin_l,
      padding: dimensions.margin_s,
      borderRadius: dimensions.size_52,
      backgroundColor: colors.base,
    },
  });

/**
 * Joins three store values into the list's data. As long as the favourites or the available
 * widgets haven't arrived, the result is empty rather than an error. The widgetKey also identifies
 * the row in the list, so a key should occur once among the favourites.
 */
function useWidgets(): Widget[] {
  const favoriteWidgets = useAppSelector((state) => state.config.favoriteWidgets);
  const availableWidgets = useAppSelector((state) => state.user.availableWidgets);
  const webviewScreensFlat = useAppSelector((state) => state.webview.webviewScreensFlat);
  // Memoised so that the widget objects keep their identity between renders. The memo around
  // HomeWidgets and the search in scrollToItem both compare them by reference.
  return useMemo(() => {
    const widgets = getWidgetsWebview(webviewScreensFlat);
    // The favourites set the order, not the registry: favourites c, a, b with only a and c
    // available give c, a. A key that the registry doesn't know becomes an empty array, which
    // flatMap drops.
    return (favoriteWidgets ?? [])
      .filter((key) => availableWidgets?.includes(key))
      .flatMap((key) => widgets.find(({ widgetKey }) => widgetKey === key) ?? []);
  }, [favoriteWidgets, availableWidgets, webviewScreensFlat]);
}

/** The person's own choice of widgets, in their order. */
export function HomeScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { loading, isPublicAccess, availableScreens } = useSlice(
    'user',
    'loading',
    'isPublicAccess',
    'availableScreens',
  );
  const webviewScreensFlat = useAppSelector((state) => state.webview.webviewScreensFlat);
  // chatAddresses builds a new object at each call, so it stays outside the selector. A selector
  // that returns a fresh object makes the screen render again after each change in the store.
  const { chatbot, whatsapp } = chatAddresses(useAppSelector((state) => state.config.appConfig?.homePage));
  const widgets = useWidgets();

  const list = useRef<FlatList<Widget>>(null);
  const chat = useRef<BottomModalHandle>(null);
  // The empty dependency list keeps this function the same between renders; a new one each time
  // would defeat the memo around HomeWidgets. The item has to be the very object from the list's
  // data, because scrollToItem finds it by reference. While loading there is no list, and the call
  // does nothing.
  const scrollTo = useCallback((item: Widget) => list.current?.scrollToItem({ item, animated: true }), []);

  // Needs a signed-in user, the permission and a loaded webview entry. If either list is still
  // undefined, the button is just left out.
  const hasMailbox =
    !isPublicAccess &&
    availableScreens?.includes(MAILBOX) &&
    webviewScreensFlat?.some((entry) => entry.key === MAILBOX);
  // Turned into a real boolean because it is used with && among the views. An address trimmed to
  // nothing would otherwise land there as a string, and React Native wants strings inside a Text.
  const hasChat = Boolean(chatbot || whatsapp);

  // The list starts with 3 widgets and adds up to 2 per batch. windowSize counts visible lengths,
  // so 100 keeps roughly 50 screens on either side. A scroll to a widget that hasn't been measured
  // yet is only logged, not tried again.
  return (
    <ScreenView logout={() => dispatch(UserActions.logoutRequest())}>
      <BackgroundContainer inverted>
        {loading ? (
          <Loading />
        ) : (
          <>
            <FlatList
              ref={list}
              data={widgets}
              keyExtractor={({ widgetKey }) => widgetKey}
              renderItem={({ item }) => (
                <HomeWidgets
                  widgetData={item}
                  navigation={navigation}
                  showToast={showToast}
                  webviewScreensFlat={webviewScreensFlat}
                  scrollTo={scrollTo}
                />
              )}
              initialNumToRender={3}
              maxToRenderPerBatch={2}
              windowSize={KEPT_SCREENS}
              onScrollToIndexFailed={(info) => console.error('Error al medir layout:', info)}
              contentContainerStyle={hasChat ? styles.listUnderChat : styles.list}
              ListHeaderComponent={
                <View>
                  {BuildConfig.SDK && <MenuSdkHeader navigation={navigation} title={t('home_sdk_title')} />}
                  {hasMailbox && (
                    <MailboxButton
                      label={t('communication_mailbox_title')}
                      onPress={() => navigation.navigate(MAILBOX)}
                      style={styles.mailbox}
                      borderStyle={styles.mailboxBorder}
                    />
                  )}
                  <RatingCard />
                  <MenuMessage showIcon={widgets.length === 0} style={styles.message} />
                </View>
              }
              ListFooterComponent={
                availableScreens?.includes(WIDGETS_CONFIG) ? (
                  <Button
                    icon={images.edit}
                    label={t('home_config_button')}
                    onPress={() => navigation.navigate(WIDGETS_CONFIG)}
                    style={styles.config}
                  />
                ) : undefined
              }
            />
            {hasChat && (
              <ShadowView style={styles.chat}>
                <Button
                  icon={images.communication}
                  iconSize={dimensions.size_52}
                  onPress={() => chat.current?.open()}
                  accessibityText={t('chatbot_chat_modal')}
                />
              </ShadowView>
            )}
          </>
        )}
        <ChatModal ref={chat} navigation={navigation} />
      </BackgroundContainer>
    </ScreenView>
  );
}
