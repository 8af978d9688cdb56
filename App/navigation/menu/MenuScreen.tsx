/*
 * Builds the menu screen as one list: header, institutional block and messages on top, the other
 * areas as rows, the footer area at the end. The menu comes from the store, and findAreas splits
 * and filters it anew at each render from the search text, so no filtered copy is kept. Entries
 * pressed in the sections, the block or the footer area's social button all go through the same
 * openEntry.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { checkShareModal } from '../../core/appReview';
import { t } from '../../core/i18n/Translator';
import { useOpenEntry } from '../../core/menu/useOpenEntry';
import type { MenuArea } from '../../core/menu/webviewSlice';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import UserActions from '../../core/user/userSlice';
import SocialNetworksActions from '../../features/social/socialSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { useOnChange } from '../../ui/hooks/useOnChange';
import { BouncesView } from '../../ui/lists/BouncesView';
import { ErrorMessage } from '../../ui/messages/ErrorMessage';
import { Loading } from '../../ui/messages/Loading';
import { clearOfFoot } from '../../ui/screens/clearOfFoot';
import { ScreenView } from '../../ui/screens/ScreenView';
import { MenuDropdownSection, type MenuDropdownSectionHandle } from './MenuDropdownSection';
import { MenuFooterArea } from './MenuFooterArea';
import { MenuHeader, PublicMenuHeader } from './MenuHeader';
import { MenuMessage } from './MenuMessage';
import { MenuSdkHeader } from './MenuSdkHeader';
import { MenuSection } from './MenuSection';
import { SectionButtons } from './SectionButtons';
import { searchArea } from './searchMenu';

const hasItems = ({ menuItems }: MenuArea) => menuItems.length > 0;

/** The areas to show: the institution's own one keeps its place in a search that finds nothing in it. */
function findAreas(menuData: readonly MenuArea[], search: string) {
  // The first area is taken as the institution's own, so the order of menuData matters. In an SDK
  // build there is no such area and each one is a plain row. An empty menu leaves first undefined.
  const [first, ...others] = menuData;
  const institutional = BuildConfig.SDK ? undefined : first;
  const areas = BuildConfig.SDK ? menuData : others;
  if (!search) return { institutional, areas };
  // With areas of 5, 3 and 2 entries and a search that matches two of the second, the result is an
  // institutional area with its name and no items, plus one row of two entries.
  const found = institutional && searchArea(institutional, search);
  return {
    institutional: found && (hasItems(found) ? found : { name: found.name, menuItems: [], lowPriorityItems: [] }),
    areas: areas.map((area) => searchArea(area, search)).filter(hasItems),
  };
}

/**
 * Both flexGrow values work together: the content fills at least the list's height and the footer
 * takes what is left, so a short menu still has its footer at the bottom.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    list: clearOfFoot(dimensions.bottom_tabs_padding),
    content: { flexGrow: 1 },
    footer: { flexGrow: 1, justifyContent: 'flex-end', minHeight: dimensions.bottom_tabs_padding },
    message: { marginTop: dimensions.margin_xl },
  });

/** Every service that the university has for the person. */
export function MenuScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const menuData = useAppSelector((state) => state.webview.menuData);
  const { webviewLoading, isLoggedIn, isGuest, publicRol, availableScreens } = useSlice(
    'user',
    'webviewLoading',
    'isLoggedIn',
    'isGuest',
    'publicRol',
    'availableScreens',
  );
  const openEntry = useOpenEntry(navigation);
  const dropdown = useRef<MenuDropdownSectionHandle>(null);
  const [search, setSearch] = useState('');
  const { institutional, areas } = findAreas(menuData ?? [], search);

  // Asked for at mount and again after each login or logout.
  useEffect(() => {
    dispatch(SocialNetworksActions.socialNetworksMenuRequest());
  }, [isLoggedIn]);
  useEffect(() => {
    checkShareModal();
  }, []);
  // A new menu is shown whole, not filtered by a text typed for the old one.
  useOnChange(menuData, () => setSearch(''));

  const searchMenu = (text = '') => {
    setSearch(text);
    // Filters by the new text itself, since institutional above still belongs to the search of
    // this render until the state is updated.
    const found = findAreas(menuData ?? [], text).institutional;
    // Hits inside a closed block would go unseen, so it is opened for them. An empty text opens
    // nothing, though it matches the whole area. The ref is null while the block isn't mounted, as
    // during loading or in an SDK build.
    if (text && found && hasItems(found)) dropdown.current?.open();
  };
  const searching = { onNewSearch: searchMenu, onStopSearching: () => setSearch('') };

  const getHeader = () => {
    if (BuildConfig.SDK) {
      return <MenuSdkHeader navigation={navigation} title={t('menu_sdk_title')} showSearch {...searching} />;
    }
    return publicRol ? <PublicMenuHeader /> : <MenuHeader {...searching} />;
  };
  // A menu whose only area is closed looks empty.
  const isOpen = isGuest || menuData?.length === 1;
  // True for an empty menu and also for a search without hits: the institutional area kept for its
  // name has no items and doesn't count.
  const isEmpty = !webviewLoading && areas.length === 0 && !(institutional && hasItems(institutional));

  // A logout is handed to the screen for public profiles alone. While loading, the block is
  // unmounted, so it comes back in its default state and not as the person left it.
  return (
    <ScreenView fullScreen logout={publicRol ? () => dispatch(UserActions.logoutRequest()) : undefined}>
      <FlatList
        data={areas}
        keyExtractor={({ value, name }) => String(value ?? name)}
        renderItem={({ item }) => (
          <MenuSection
            title={item.name}
            items={item.menuItems}
            onPress={openEntry}
            bottomComponent={<SectionButtons section={item} />}
          />
        )}
        ListHeaderComponent={
          <>
            <BouncesView />
            {getHeader()}
            {!webviewLoading && institutional && (
              <MenuDropdownSection
                // Only a new section heeds it, and the menu may change while one is on show.
                key={String(isOpen)}
                ref={dropdown}
                data={institutional}
                availableScreens={availableScreens}
                openByDefault={isOpen}
                onPressItem={openEntry}
                buttons={<SectionButtons section={institutional} isDropdown />}
              />
            )}
            <MenuMessage showIcon={isEmpty} style={styles.message}>
              {isEmpty && <ErrorMessage title={t('menu_empty')} style={styles.message} />}
            </MenuMessage>
          </>
        }
        ListFooterComponent={<MenuFooterArea onPressItem={openEntry} />}
        ListFooterComponentStyle={styles.footer}
        style={styles.list}
        contentContainerStyle={styles.content}
        initialNumToRender={2}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        role="group"
        accessibilityLabel={t('services_menu_title')}
        testID="menuList"
      />
      {webviewLoading && <Loading />}
    </ScreenView>
  );
}
