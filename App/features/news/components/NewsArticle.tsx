/*
 * Lays out one CMS article: date and categories on a line, then the title, the HTML body and any
 * further pictures. It holds no state and fetches nothing; the article has to be loaded already.
 */
import { StyleSheet, Text, View } from 'react-native';
import { parseDate } from '../../../core/DateUtils';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { MapModalImages } from '../../../ui/pictures/MapModalImages';
import { HtmlView } from '../../../ui/texts/HtmlView';
import type { CmsNewsDetail } from '../NewsApi';

/**
 * The categories may shrink, so a long text wraps beside the date and does not push it off the
 * line.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    line: { flexDirection: 'row', justifyContent: 'space-between', gap: dimensions.margin_m },
    detail: { ...fonts.regular, color: colors.general_2 },
    categories: { flexShrink: 1, textAlign: 'right' },
    title: { ...fonts.large, color: colors.general_1, marginTop: dimensions.margin_m },
    lastBody: { marginBottom: dimensions.margin_xxxl },
    pictures: { marginHorizontal: 0, marginBottom: dimensions.margin_l },
  });

/**
 * The space at the end comes from whichever part is last. Without photography the body gets the
 * large bottom margin; with it, the pictures bring their own.
 */
export function NewsArticle({ article }: { article: CmsNewsDetail }) {
  const styles = useStyles(getStyles);
  const { body, categories, created, photography, title } = article;
  return (
    <>
      <View style={styles.line}>
        <Text style={styles.detail}>{parseDate(created)}</Text>
        <Text style={[styles.detail, styles.categories]}>{categories}</Text>
      </View>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <BrandLineIcon />
      <HtmlView data={body} style={!photography && styles.lastBody} />
      <MapModalImages images={photography} iconShow style={styles.pictures} />
    </>
  );
}
