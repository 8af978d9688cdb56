import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { isIconName } from '../../Assets/images';
import { t } from '../../core/i18n/Translator';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppDispatch } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Button } from '../../ui/Button';
import { openOutside } from '../../ui/openOutside';
import { readableColor } from '../../ui/readableColor';
import MenuDetailActions from './menuDetailSlice';
import type { MenuArea } from './webviewSlice';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ buttons: { alignItems: 'center', gap: dimensions.margin_s, marginTop: dimensions.margin_s } });

/** What stands under an area's cards: its link, and the way to the entries that the menu leaves out. */
export function SectionButtons({ section, isDropdown = false }: { section: MenuArea; isDropdown?: boolean }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { link_enlace: link, link_name: name, link_icon: icon } = section;
  const color = isDropdown ? readableColor(colors.white, colors.primary) : undefined;

  const showAll = () => {
    dispatch(MenuDetailActions.setMenuDetailData(section, isDropdown));
    navigation.navigate(ScreenCodes.core.menuDetail);
  };
  return (
    <View style={styles.buttons}>
      {!!link && !!name && icon && isIconName(icon) && (
        <Button label={name} icon={images[icon]} textIconColor={color} onPress={() => openOutside(link)} />
      )}
      {section.lowPriorityItems.length > 0 && (
        <Button label={t('show_all_text')} iconLeft={images.chevronRight} textIconColor={color} onPress={showAll} />
      )}
    </View>
  );
}
