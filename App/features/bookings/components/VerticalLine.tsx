/*
 * Draws a thin upright line, as wide as a border and as high as a medium margin, in colours and
 * sizes of the theme.
 */
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    line: { width: dimensions.border_ml, height: dimensions.margin_m, backgroundColor: colors.general_2_50 },
  });

/** Between two buttons of a row. */
export const VerticalLine = () => <View style={useStyles(getStyles).line} />;
