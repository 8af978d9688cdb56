/*
 * Builds the styles of the download card from the theme: the texts take the free width, and the
 * buttons stay beside them, centred.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '../../core/theme/Theme';

export const DownloadCardStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center' },
    content: { flex: 1, alignSelf: 'stretch', marginRight: dimensions.margin_s },
    title: { ...fonts.medium, color: colors.general_1 },
    subtitle: { ...fonts.regular, color: colors.general_2 },
    deleteButton: { marginRight: dimensions.margin_m },
  });
