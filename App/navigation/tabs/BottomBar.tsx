/*
 * Draws the frame that the tab bars put their buttons into, and settles how assistive technology
 * meets it. The screen reader's state decides whether the bar floats over the screen or takes up
 * room in the layout. The platform decides where label and role go: onto the elements themselves
 * in a browser, onto a separate filling view on a phone.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { isScreenReaderOn, onScreenReaderChange } from '../../platform/accessibility';
import { ShadowView } from '../../ui/cards/ShadowView';

interface BottomBarProps {
  children: ReactNode;
  /** What a screen reader says of the bar as a whole. */
  label: string;
  role?: 'tablist';
  testID?: string;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    frame: { left: 0, right: 0, bottom: 0 },
    floating: { position: 'absolute' },
    panel: {
      backgroundColor: colors.base,
      borderTopLeftRadius: dimensions.border_radius_large,
      borderTopRightRadius: dimensions.border_radius_large,
      borderBottomWidth: 0,
      borderLeftWidth: 0,
      borderRightWidth: 0,
    },
    row: { height: dimensions.bottom_tabs_padding, flexDirection: 'row', alignItems: 'center' },
  });

/** The panel of buttons that floats over the bottom of a screen. */
export function BottomBar({ children, label, role, testID }: BottomBarProps) {
  const styles = useStyles(getStyles);
  // Added as padding under the row, so the panel's colour reaches the screen's edge while the
  // buttons stay above the system's own strip.
  const { bottom } = useSafeAreaInsets();
  const [screenReaderEnabled, setScreenReaderEnabled] = useState(false);
  // The query gives the state at mount, the subscription what changes later; the function it
  // returns is handed to React as the cleanup. A failed query is swallowed and leaves the state at
  // false, so the bar floats.
  useEffect(() => {
    isScreenReaderOn().then(setScreenReaderEnabled, () => undefined);
    return onScreenReaderChange(setScreenReaderEnabled);
  }, []);

  // TalkBack reaches what lies under a floating bar, and reads it before the bar.
  const isFloating = !(screenReaderEnabled && Platform.OS === 'android');
  // On a phone the filling view carries label and role, since making the outer view accessible
  // would merge the buttons into one element. It comes before the row and so lies beneath it,
  // leaving touches to the buttons.
  const isBrowser = Platform.OS === 'web';
  return (
    <View
      style={[styles.frame, isFloating && styles.floating]}
      role="navigation"
      aria-label={isBrowser ? label : undefined}
      testID={testID}
    >
      <ShadowView containerStyle={{ paddingBottom: bottom }} style={styles.panel}>
        {!isBrowser && (
          <View style={StyleSheet.absoluteFill} accessible accessibilityRole={role} accessibilityLabel={label} />
        )}
        <View style={styles.row} role={isBrowser ? role : undefined}>
          {children}
        </View>
      </ShadowView>
    </View>
  );
}
