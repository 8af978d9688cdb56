/*
 * Draws up to two buttons under a menu area. The first appears when the area carries a link, and
 * hands that link to openOutside; the second appears when the area has low-priority items.
 * Pressing the second puts the whole area in the menuDetail slice and then opens the detail
 * screen, so the area travels through the store and not through route parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { isIconName } from '../../Assets/images';
import { t } from '../../core/i18n/Translator';
import type { MenuArea } from '../../core/menu/webviewSlice';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppDispatch } from '../../core/store/hooks';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ActionSubject } from '../../ui/buttons/actionSubject';
import { Button } from '../../ui/buttons/Button';
import { openOutside } from '../../ui/openOutside';
import MenuDetailActions from './menuDetailSlice';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ buttons: { alignItems: 'center', gap: dimensions.margin_s, marginTop: dimensions.margin_s } });

/** What stands under an area's cards: its link, and the way to the entries that the menu leaves out. */
export function SectionButtons({ section, isDropdown = false }: { section: MenuArea; isDropdown?: boolean }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { link_enlace: link, link_name: name, link_icon: icon } = section;
  // Worked out for the dropdown alone, from white and the primary colour. Elsewhere both buttons
  // get undefined, so no colour is imposed from here.
  const color = isDropdown ? readableColor(colors.white, colors.primary) : undefined;

  const showAll = () => {
    // Stored before navigating, because the route is opened without parameters. isDropdown lands
    // in the slice as isInstitutional.
    dispatch(MenuDetailActions.setMenuDetailData(section, isDropdown));
    navigation.navigate(ScreenCodes.core.menuDetail);
  };
  // The link button needs a link, a name and an icon that isIconName accepts, since the icon is
  // then looked up in images by that name.
  return (
    <View style={styles.buttons}>
      {!!link && !!name && icon && isIconName(icon) && (
        <Button label={name} icon={images[icon]} textIconColor={color} onPress={() => openOutside(link)} />
      )}
      <ActionSubject value={section.name}>
        {section.lowPriorityItems.length > 0 && (
          <Button label={t('show_all_text')} iconLeft={images.chevronRight} textIconColor={color} onPress={showAll} />
        )}
      </ActionSubject>
    </View>
  );
}
