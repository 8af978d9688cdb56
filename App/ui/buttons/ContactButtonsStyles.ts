/*
 * Builds the theme-dependent styles for rows of contact buttons, through `useStyles`. Each button
 * carries half of `margin_l` on either side, so two neighbours stand a full `margin_l` apart,
 * while the row's outer edges get only half of it.
 */
import { StyleSheet } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';

export const ContactButtonsStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    container: { flexDirection: 'row', justifyContent: 'space-between' },
    containerSocial: { flexDirection: 'row', justifyContent: 'flex-end', flexWrap: 'wrap' },
    buttonsGroup: { flexDirection: 'row', alignItems: 'center' },
    button: { marginHorizontal: dimensions.margin_l / 2 },
    buttonContainer: { flexDirection: 'row', flexWrap: 'wrap' },
    buttonLabel: {
      ...fonts.regular,
      color: readableColor(colors.primary, colors.base),
      marginLeft: dimensions.margin_s,
      alignSelf: 'center',
    },
    buttonContainerSquare: {
      width: dimensions.margin_xxxl,
      height: dimensions.margin_xxxl,
      alignItems: 'center',
      justifyContent: 'center',
    },
  });
