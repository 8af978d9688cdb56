/*
 * Lets the person choose which widgets to show, both from the settings and as an onboarding step.
 * The keys in the user slice say which widgets are available, and the registry, fed with the
 * webview screens, supplies title and icon. Edits are dispatched to the config slice at once,
 * which is why the onboarding button gets no handler and just goes back.
 */
import { iconByName } from '../../Assets/images';
import ConfigActions from '../../core/config/configSlice';
import { t } from '../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useTheme } from '../../core/theme/ThemeProvider';
import { ErrorMessage } from '../../ui/messages/ErrorMessage';
import { MenuMessage } from '../menu/MenuMessage';
import getWidgetsWebview from '../widgets/widgetRegistry';
import { ActiveInactiveConfig } from './ActiveInactiveConfig';
import { ConfigHeader, OnboardingNextButton, useOnboardingParams } from './ConfigHeader';

export function WidgetsConfigScreen() {
  const dispatch = useAppDispatch();
  const { images } = useTheme().theme;
  const favoriteWidgets = useAppSelector((state) => state.config.favoriteWidgets);
  const availableWidgets = useAppSelector((state) => state.user.availableWidgets);
  const webviewScreensFlat = useAppSelector((state) => state.webview.webviewScreensFlat);
  const widgets = getWidgetsWebview(webviewScreensFlat);
  // Keeps the order of the available keys and drops those without a widget: for the keys a, b, c
  // with nothing found for b, the items are a and c. If none is left, the error message is shown.
  const items = (availableWidgets ?? []).flatMap((key) => {
    const widget = widgets.find(({ widgetKey }) => widgetKey === key);
    // The widget's own title comes first; the general title steps in when that one is null or
    // undefined, but not when it is an empty string.
    return widget
      ? [{ key, title: widget.widgetTitle ?? widget.title, icon: iconByName(images, widget.iconName) }]
      : [];
  });
  return (
    <ActiveInactiveConfig
      itemMapping={items}
      activeItemsKeys={favoriteWidgets}
      editItems={(keys) => dispatch(ConfigActions.editFavoriteWidgets(keys))}
      header={<ConfigHeader title={t('config_widgets')} />}
      message={<MenuMessage>{items.length === 0 && <ErrorMessage />}</MenuMessage>}
      useTransparentStatusBar={useOnboardingParams().useTransparentHeader}
    >
      <OnboardingNextButton />
    </ActiveInactiveConfig>
  );
}
