import { StyleSheet } from 'react-native';
import type { Theme } from '../../core/theme/Theme';

/** What the lists of contacts and places share. */
export const DirectoryListStyles = ({ dimensions }: Theme) => ({
  paddingBottomScreen: dimensions.margin_s / 2,
  ...StyleSheet.create({
    card: { marginVertical: dimensions.margin_s / 2, marginHorizontal: dimensions.margin_m },
    headerContainer: { marginBottom: -dimensions.margin_s / 2 },
    header: { marginBottom: dimensions.margin_m },
    searchBar: { marginBottom: dimensions.margin_m },
    tags: { paddingBottom: dimensions.margin_m },
  }),
});
