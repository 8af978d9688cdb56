import type { ComponentType, Ref } from 'react';
import type { View } from 'react-native';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import type { MenuEntry } from '../../core/menu/webviewSlice';
import type { ToastOptions } from '../../ui/messages/Toast';

export interface WidgetHandle {
  /** The widget's own way to see all, in place of opening its screen. */
  onPressButton: () => void;
}

/** What the home screen hands to the body of a widget, which loads its own data when the screen gets the focus. */
export interface WidgetProps {
  ref?: Ref<WidgetHandle>;
  navigation: ScreenOpener;
  showToast: (options: ToastOptions) => void;
  webviewScreensFlat: readonly MenuEntry[] | null;
  /** Scrolls the home screen so that the widget begins at its top; takes a mounted view of the widget. */
  scrollToWidget: (view: View | null) => void;
}

export type WidgetBody = ComponentType<WidgetProps>;
