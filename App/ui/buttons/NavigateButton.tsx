/*
 * Draws a button that leads from one screen to a related feature, looking like that feature's menu
 * entry. The requested type picks a row of the table, the row's parent key finds the menu entry in
 * the store, and the row's screen is checked against those the user may reach. Only when all three
 * succeed is a button drawn. The press then passes the entry on under the row's own screen.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { iconByName } from '../../Assets/images';
import { navigateWebview, type ScreenOpener } from '../../core/menu/navigateWebview';
import { useAppSelector } from '../../core/store/hooks';
import type { IconComponent } from '../../core/theme/icon';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Button } from './Button';
import { ButtonStyles } from './ButtonStyles';

/** Where each kind of button leads, and the menu entry that gives it its icon and title. */
export const NavigationButtonMap = [
  { type: 'assistance', screen: 'AC_ASSISTANCE', webviewParentScreen: 'ASSIST_CONTROL' },
  { type: 'rollCall', screen: 'AC_ROLL_CALL', webviewParentScreen: 'ASSIST_CONTROL' },
  { type: 'schedule', screen: 'SCHEDULE', webviewParentScreen: 'SCHEDULE' },
  { type: 'students', screen: 'STUDENTS_DTL', webviewParentScreen: 'STUDENTS' },
  { type: 'teachers', screen: 'TEACHERS', webviewParentScreen: 'TEACHERS' },
  { type: 'subject', screen: 'SUBJECTS_DTL', webviewParentScreen: 'SUBJECTS' },
  { type: 'FilterSearchCatalog', screen: 'CATALOG_FILTERS', webviewParentScreen: 'CATALOG_TYPES' },
  { type: 'situationFunds', screen: 'SITUATION_FUNDS', webviewParentScreen: 'SITUATION_FUNDS' },
  { type: 'contracts', screen: 'CONTRACTS', webviewParentScreen: 'CONTRACTS' },
  { type: 'milestones', screen: 'MILESTONES', webviewParentScreen: 'MILESTONES' },
  { type: 'registerDetail', screen: 'SCHEDULE_REGISTER_DTL', webviewParentScreen: 'SCHEDULE_REGISTER' },
  { type: 'editTravel', screen: 'COMMISSIONS_EDIT', webviewParentScreen: 'COMMISSIONS' },
] as const;

export interface NavigateButtonProps {
  /**
   * The union is derived from the table through `as const`, so a new row there at once becomes an
   * allowed value here.
   */
  icon: (typeof NavigationButtonMap)[number]['type'];
  navigation: ScreenOpener;
  /** More route parameters for the opened screen. */
  data?: object;
  /** What it shows in place of the entry's icon and title, where it does something else than to open the entry. */
  image?: IconComponent;
  label?: string;
  normalIcon?: boolean;
  normalText?: boolean;
  style?: StyleProp<ViewStyle>;
  activeFlex?: boolean;
}

/** Shown only when the menu holds the feature and the user may reach the screen. */
export function NavigateButton({
  icon,
  navigation,
  data,
  image,
  label,
  normalIcon,
  normalText,
  style,
  activeFlex,
}: NavigateButtonProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(ButtonStyles);
  const row = NavigationButtonMap.find(({ type }) => type === icon);
  // The test for a non-empty key matters when no row was found: an entry without a key would
  // otherwise equal the undefined parent key. The selector returns the stored entry itself, so an
  // unchanged store causes no new render.
  const parent = useAppSelector(({ webview }) =>
    webview.webviewScreensFlat?.find(({ key }) => !!key && key === row?.webviewParentScreen),
  );
  // The row's target screen is checked here, not its parent: for 'subject' the user needs
  // SUBJECTS_DTL, while the menu must hold SUBJECTS.
  const isAvailable = useAppSelector(({ user }) => !!row && !!user.availableScreens?.includes(row.screen));
  // This return must stay below the hooks, whose order may not change between renders.
  if (!row || !parent || !isAvailable) return null;
  // Small icon and text are the default, and the `normal` flags are negated for the label style,
  // which takes them as small text and small icon. On a press the entry is copied with its key
  // replaced, so 'subject' opens SUBJECTS_DTL with the other fields of SUBJECTS.
  return (
    <Button
      icon={image ?? (parent.iconName ? iconByName(images, parent.iconName) : undefined)}
      iconSize={normalIcon ? dimensions.icon_size : dimensions.icon_size_small}
      strokeWidth={normalIcon ? dimensions.icons_stroke_width : dimensions.icons_stroke_width_medium}
      label={label ?? parent.title ?? undefined}
      labelStyle={styles.getNavigationLabel(!normalText, !normalIcon)}
      style={style}
      activeFlex={activeFlex}
      onPress={() => navigateWebview({ ...parent, key: row.screen }, navigation, undefined, undefined, data)}
    />
  );
}
