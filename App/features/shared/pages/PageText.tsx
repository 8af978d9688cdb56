/*
 * Lays out a page's heading and its HTML body in one themed block; without a title the block holds
 * the body alone, which `HtmlView` is given even when null.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { HtmlView } from '../../../ui/texts/HtmlView';
import type { CmsPage } from './CmsPage';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    page: { margin: dimensions.margin_m, marginTop: dimensions.margin_s / 2 },
    title: { ...fonts.mediumBold, color: colors.general_1, marginBottom: dimensions.margin_s },
  });

/** A published text under its title. */
export function PageText({ page: { title, body } }: { page: CmsPage }) {
  const styles = useStyles(getStyles);
  // `!!` turns an empty title into false, so no bare string is left in the `View`: React Native
  // allows text only inside `Text`.
  return (
    <View style={styles.page}>
      {!!title && (
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
      )}
      <HtmlView data={body} />
    </View>
  );
}
