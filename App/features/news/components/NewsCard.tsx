/*
 * Draws one news item of the list as a pressable picture card with title, date and categories. The
 * item's date is shown as it stands, so it must have been formatted before it gets here.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ImageCard } from '../../shared/ImageCard';
import type { CmsNewsItem } from '../newsSlice';

interface NewsCardProps {
  item: CmsNewsItem;
  /**
   * Finished text, passed beside the item, so the caller does the joining and naming.
   */
  categories: string;
  onPress: () => void;
}

/**
 * The date takes the width it needs, and flex gives the categories the rest of the footer.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s },
    content: { justifyContent: 'space-between', gap: dimensions.margin_s },
    title: { ...fonts.mediumRegular, color: colors.general_1 },
    footer: { flexDirection: 'row', gap: dimensions.margin_m },
    date: { ...fonts.regular, color: colors.general_2 },
    categories: { ...fonts.regular, color: colors.general_2, flex: 1, textAlign: 'right' },
  });

/**
 * Long texts are cut, the title after three lines and the categories after one, which limits how
 * tall a card can grow.
 */
export function NewsCard({ item, categories, onPress }: NewsCardProps) {
  const styles = useStyles(getStyles);
  return (
    <ImageCard image={item.image} onPress={onPress} style={styles.card} contentContainerStyle={styles.content}>
      <Text style={styles.title} numberOfLines={3} accessibilityRole="header">
        {item.title}
      </Text>
      <View style={styles.footer}>
        <Text style={styles.date}>{item.date}</Text>
        <Text style={styles.categories} numberOfLines={1}>
          {categories}
        </Text>
      </View>
    </ImageCard>
  );
}
