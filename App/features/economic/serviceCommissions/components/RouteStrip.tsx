/*
 * Wraps its children in a view with a coloured left border, spaced by half a small margin; the
 * style hook runs on each render, inside the style prop itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    strip: {
      borderLeftWidth: dimensions.icons_stroke_width_xlarge,
      borderLeftColor: colors.secondary,
      paddingLeft: dimensions.margin_s,
      gap: dimensions.margin_s / 2,
    },
  });

/** Marks a part of a route at its left edge. */
export const RouteStrip = ({ children }: { children: ReactNode }) => (
  <View style={useStyles(getStyles).strip}>{children}</View>
);
