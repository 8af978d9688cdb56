/*
 * Lists the children of the menu entry held as parentData in the webview slice, one card for each
 * child, under a header for the parent. A press hands the child to navigateWebview together with
 * the navigation object and a callback that stores an entry through setWebViewData. The screen
 * keeps no state of its own: what it shows follows the store.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { iconByName } from '../../Assets/images';
import { navigateWebview } from '../../core/menu/navigateWebview';
import WebViewActions from '../../core/menu/webviewSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { TextIconCard } from '../../ui/cards/TextIconCard';
import { EntryHeader } from '../../ui/headers/EntryHeader';
import { ScreenView } from '../../ui/screens/ScreenView';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ content: { padding: dimensions.margin_m, gap: dimensions.margin_s } });

/** The entries that stand behind one entry of the menu. */
export function WebviewParentScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Read from the store on each change, not copied at mount. With no parent, or a parent without
  // children, the optional chaining leaves the list empty and the header still stands.
  const parent = useAppSelector((state) => state.webview.parentData);
  // Child ids serve as keys, so they have to be unique within one parent. A child without a title
  // gets an empty one and can still be pressed.
  return (
    <ScreenView>
      <EntryHeader entry={parent} />
      <ScrollView contentContainerStyle={styles.content}>
        {parent?.children?.map((child) => (
          <TextIconCard
            key={child.id}
            icon={iconByName(images, child.iconName)}
            title={child.title ?? ''}
            onPress={() =>
              navigateWebview(child, navigation, (entry) => dispatch(WebViewActions.setWebViewData(entry)))
            }
            wellnessStyle
            showArrowIcon
          />
        ))}
      </ScrollView>
    </ScreenView>
  );
}
