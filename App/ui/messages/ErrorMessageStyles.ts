/*
 * Derives the centred layout, spacing, fonts and colours of an error message from the theme it is
 * given. `maxWidth` keeps long texts within the container, whose `alignItems` would not stretch
 * them to its width.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '../../core/theme/Theme';

export const ErrorMessageStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'center', margin: dimensions.margin_l },
    icon: { marginBottom: dimensions.margin_xl },
    title: { ...fonts.roboto_bold_24, color: colors.general_1, textAlign: 'center', maxWidth: '100%' },
    description: {
      ...fonts.regular,
      color: colors.general_2,
      textAlign: 'center',
      marginTop: dimensions.margin_l,
      maxWidth: '100%',
    },
    button: { marginTop: dimensions.margin_xl, alignSelf: 'center' },
  });
