import { useRef } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModalOptions } from '../../core/config/rootModalHandle';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { focusElement } from '../../platform/accessibility';

/** What the phone's and the browser's sheet take. */
export interface SheetProps {
  isOpen: boolean;
  options: ModalOptions;
  /** Another sheet lies over this one. */
  isCovered: boolean;
  /** The user pressed beside the content. */
  onClose: () => void;
  /** The user asked to step back; the sheet may refuse. */
  onBack: () => void;
  /** The sheet has left the screen, by whatever means. */
  onDismiss: () => void;
}

/** Above a full-screen sheet that is less than the window high, the screen goes on working. */
export const isCovering = ({ besideScreen, fullScreen, snapPoints }: ModalOptions): boolean =>
  !besideScreen && (!fullScreen || !snapPoints);

/** The part of the window that a sheet takes at most. */
export const maxSheetShare = ({ besideScreen }: Pick<ModalOptions, 'besideScreen'>) => (besideScreen ? 0.55 : 0.85);

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    fullScreen: { flex: 1 },
    freeArea: { flexGrow: 1 },
    box: {
      backgroundColor: colors.general_background,
      borderTopLeftRadius: dimensions.border_radius_regular,
      borderTopRightRadius: dimensions.border_radius_regular,
      paddingHorizontal: dimensions.margin_m,
    },
    content: { marginTop: dimensions.margin_m, marginBottom: dimensions.margin_xxl },
  });

/** The sheet's own surface follows the content box, so that no seam shows between them. */
export function useSheetSurface({ containerStyle, transparentBackground }: ModalOptions) {
  const styles = useStyles(getStyles);
  const { backgroundColor, borderTopLeftRadius, borderTopRightRadius } = StyleSheet.flatten([
    styles.box,
    containerStyle,
  ]);
  return {
    backgroundColor: transparentBackground ? 'transparent' : backgroundColor,
    borderTopLeftRadius,
    borderTopRightRadius,
  };
}

interface SheetContentProps extends Pick<SheetProps, 'options' | 'onClose'> {
  /** While the sheet moves it takes no presses: the second half of a double press is meant for nothing in it. */
  isMoving?: () => boolean;
}

export function SheetContent({ options, onClose, isMoving }: SheetContentProps) {
  const styles = useStyles(getStyles);
  const box = useRef<View>(null);
  const { bottom } = useSafeAreaInsets();
  // An iPhone's thin bar has its place in the room that is left below each content.
  const paddingBottom = Platform.OS === 'android' ? bottom : undefined;
  const focusBox = () => {
    // A screen reader that is still busy with the press that opened the sheet drops the first request.
    focusElement(box);
    focusElement(box);
  };
  const outer = {
    ref: box,
    testID: options.testID,
    accessible: Platform.OS === 'android',
    accessibilityLabel: Platform.OS === 'web' ? undefined : options.accessibilityLabel,
    onLayout: options.onLayout ?? focusBox,
    onStartShouldSetResponderCapture: isMoving,
  };

  if (options.fullScreen) {
    return (
      <View {...outer} style={[styles.fullScreen, options.style]}>
        {options.children}
      </View>
    );
  }
  return (
    <>
      <Pressable accessible={false} tabIndex={-1} style={styles.freeArea} onPress={onClose} />
      <View {...outer} style={[styles.box, { paddingBottom }, options.containerStyle]}>
        <View style={[styles.content, options.style]}>{options.children}</View>
      </View>
    </>
  );
}
