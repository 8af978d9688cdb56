import type { ReactNode } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

/** What a `BottomModal` hands to the app's one bottom sheet. */
export interface ModalOptions {
  children?: ReactNode;
  fullScreen?: boolean;
  /** The sheet's height in percent of the window. */
  snapPoints?: number;
  transparentBackground?: boolean;
  /** The screen behind goes on working above the sheet, which is lower then and isn't closed by a press beside it. */
  besideScreen?: boolean;
  /** Tells the contents apart that follow each other in an open sheet: each begins at its top. */
  contentKey?: string;
  disableCloseButton?: boolean;
  disableSwipe?: boolean;
  backdropOpacity?: number;
  backPressAndroid?: () => void;
  onModalShow?: () => void;
  onModalIsHiding?: () => void;
  onModalHide?: () => void;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** What a screen reader calls the sheet, when its first heading doesn't name it. */
  accessibilityLabel?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
}

export interface RootModalHandle {
  open: (options?: ModalOptions) => void;
  close: () => void;
  updateProps: (options?: ModalOptions) => void;
  /** True when an open sheet was closed. Without a press it only makes way for a screen. */
  goBack: (isPressed?: boolean) => boolean;
}
