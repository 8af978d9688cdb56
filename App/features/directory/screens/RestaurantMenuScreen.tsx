/*
 * Shows one card for each menu that came with the navigation parameters, and a press opens that
 * menu. Nothing is requested or kept in the store: the screen that navigates here has to pass the
 * menus along.
 */
import { View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useStyles } from '../../../core/theme/useStyles';
import { DirectoryListStyles } from '../../../ui/cards/DirectoryListStyles';
import { TextCard } from '../../../ui/cards/TextCard';
import { Header } from '../../../ui/headers/Header';
import { useParameters } from '../../../ui/hooks/useParameters';
import { VirtualList } from '../../../ui/lists/VirtualList';
import { openDocument } from '../../../ui/openDocument';
import { ScreenView } from '../../../ui/screens/ScreenView';

/** The menus of a restaurant that has several. */
export function RestaurantMenuScreen() {
  const styles = useStyles(DirectoryListStyles);
  // Missing parameters become an empty object, and missing menus an empty list below, so the
  // screen then shows its header without cards. Each menu hands both its file_pdf and its
  // link_menu to openDocument.
  const { menus } = useParameters<'RES_MENU'>() ?? {};
  return (
    <ScreenView>
      <VirtualList
        rows={menus ?? []}
        renderHeader={() => (
          <View style={styles.headerContainer}>
            <Header title={t('menu_header')} style={styles.header} />
          </View>
        )}
        renderItem={(menu) => (
          <TextCard
            text={menu.name}
            onPress={() => openDocument(menu.file_pdf, menu.link_menu)}
            showArrowIcon
            style={styles.card}
          />
        )}
        paddingBottom={styles.paddingBottomScreen}
        testID="NoPaginatedScrollView"
      />
    </ScreenView>
  );
}
