/*
 * Shows a degree as a card that opens it. DegreeCard gives the frame and takes the press;
 * CardContent fills it with the shared heading and a line that invites to see more. The content is
 * exported too, so it can be drawn without that frame.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { DegreeRecord } from '../DegreesApi';
import { DegreeHeading } from './DegreeHeading';

/**
 * The card has a least height and the content grows to fill it, so a short name doesn't leave the
 * last line hanging halfway up.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { minHeight: dimensions.card_xl },
    content: { flexGrow: 1 },
    more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: dimensions.margin_m },
    moreText: { ...fonts.regular, color: readableColor(colors.terciary, colors.base) },
  });

/**
 * The line with the arrow is no button of its own: the press belongs to the card around it.
 */
export function CardContent({ data }: { data: DegreeRecord }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.content} testID="CardContent">
      <DegreeHeading data={data} showIcon />
      <View style={styles.more}>
        <Text style={styles.moreText}>{t('degrees_see_degree')}</Text>
        <ThemeIcon icon={images.chevronRight} small color={styles.moreText.color} />
      </View>
    </View>
  );
}

interface DegreeCardProps {
  data: DegreeRecord;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The caller's style comes last and wins over the card's own, its least height included.
 */
export function DegreeCard({ data, onPress, style }: DegreeCardProps) {
  const styles = useStyles(getStyles);
  return (
    <Card onPress={onPress} style={[styles.card, style]} testID="DegreeCard">
      <CardContent data={data} />
    </Card>
  );
}
