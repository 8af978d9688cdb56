import { StyleSheet } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { useLargeLetters } from '../hooks/useLetterScale';
import { MIN_TARGET } from './touchTarget';

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    // Each button draws the lines to its left and above it, and the frame cuts off those at the edge.
    frame: { marginTop: dimensions.margin_s, overflow: 'hidden' },
    grid: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      marginLeft: -dimensions.border_ml,
      marginTop: -dimensions.border_ml,
    },
    button: {
      flexGrow: 1,
      flexBasis: '40%',
      minHeight: MIN_TARGET,
      justifyContent: 'center',
      paddingHorizontal: dimensions.margin_s,
      borderRadius: 0,
      borderColor: colors.general_3,
      borderLeftWidth: dimensions.border_ml,
      borderTopWidth: dimensions.border_ml,
    },
    // Large letters: a button whose label needs the line has it for itself.
    wholeLabel: { flexBasis: 'auto', maxWidth: '100%' },
  });

/** The styles of buttons at the foot of a card, two in a row, with lines between them however many there are. */
export function useButtonGrid() {
  const { frame, grid, button, wholeLabel } = useStyles(getStyles);
  return { frame, grid, button: [button, useLargeLetters() && wholeLabel] };
}
