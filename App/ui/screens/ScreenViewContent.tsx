/*
 * Draws a screen as a column: a coloured band as high as the top inset, the content, and an empty
 * strip as high as the bottom inset. It also mounts the back question, which shows nothing until
 * `backModalRef` opens it. Each layout of the content moves the focus there, unless the store says
 * that a sheet is open.
 */
import { type ReactNode, type Ref, type RefObject, useRef } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { focusElement } from '../../platform/accessibility';
import { AndroidBackModal } from '../sheets/AndroidBackModal';
import type { BottomModalHandle } from '../sheets/BottomModal';

export interface ScreenViewContentProps {
  children?: ReactNode;
  /**
   * A `marginBottom` given here counts only with `fullScreen`: otherwise `aboveTabs` comes later
   * in the style array and replaces it.
   */
  style?: StyleProp<ViewStyle>;
  /** The screen has no tab bar to keep room for. */
  fullScreen?: boolean;
  /** The content starts under the status bar. */
  disableSafeArea?: boolean;
  /**
   * Changes only the colour of the top band, so it does nothing together with `disableSafeArea`,
   * which leaves the band out.
   */
  useTransparentStatusBar?: boolean;
  logout?: () => void;
  backModalRef?: Ref<Pick<BottomModalHandle, 'open'>>;
  contentRef?: RefObject<View | null>;
  role?: 'main';
  testID?: string;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1 },
    primaryBand: { backgroundColor: colors.primary },
    transparentBand: { backgroundColor: colors.darkOpacity },
    content: { flex: 1 },
    aboveTabs: { marginBottom: dimensions.bottom_tabs_padding },
  });

export function ScreenViewContent({
  children,
  style,
  fullScreen,
  disableSafeArea,
  useTransparentStatusBar,
  logout,
  backModalRef,
  contentRef,
  role,
  testID,
}: ScreenViewContentProps) {
  const styles = useStyles(getStyles);
  const { top, bottom } = useSafeAreaInsets();
  const isOpenModal = useAppSelector((state) => state.config.isOpenModal);
  const ownRef = useRef<View>(null);
  // `ScreenViewModal` may come without a ref, and the focus needs a target all the same.
  const content = contentRef ?? ownRef;

  return (
    <View style={styles.screen}>
      {!disableSafeArea && (
        <View style={[{ height: top }, useTransparentStatusBar ? styles.transparentBand : styles.primaryBand]} />
      )}
      <View
        ref={content}
        tabIndex={-1}
        role={role}
        testID={testID}
        accessible={Platform.OS === 'android'}
        onLayout={() => {
          // Layout also runs again when the size changes, for example on rotation; with a sheet
          // open that would pull the focus out of it.
          if (!isOpenModal) focusElement(content);
        }}
        style={[styles.content, style, !fullScreen && styles.aboveTabs]}
      >
        {children}
      </View>
      <View style={{ height: bottom }} />
      <AndroidBackModal ref={backModalRef} logout={logout} />
    </View>
  );
}
