/*
 * Lists the holder's details in a box: a heading, a description and a row with the identification
 * and the validity. Each part is left out when its value is empty, so a sparse card shows no blank
 * lines.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import type { VirtualCardData } from '../readCard';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { margin: dimensions.margin_m },
    content: { gap: dimensions.margin_s },
    heading: { ...fonts.bold, color: colors.general_1, textAlign: 'center' },
    text: { ...fonts.regular, color: colors.general_2, textAlign: 'center' },
    row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: dimensions.margin_m },
    spread: { justifyContent: 'space-between' },
  });

/** What the card says of its holder. */
export function CardLines({ card }: { card: VirtualCardData }) {
  const { linea1, descripcion, identificationCard, endValidty } = card;
  const styles = useStyles(getStyles);
  // The end date appears only where the app's configuration asks for it; a setting not loaded yet
  // counts as no.
  const showsValidity = useAppSelector(({ config }) => !!config.appConfig?.virtualCard?.useEndDateVirtualCard);
  // Drops null, empty text and the `false` of a switched-off setting. With "CC: 1X" and no end
  // date one fact is left, which is centred; two are spread to the sides.
  const facts = [identificationCard, showsValidity && endValidty].filter(Boolean);
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content}>
      {!!linea1 && (
        <Text style={styles.heading} accessibilityRole="header">
          {linea1}
        </Text>
      )}
      {!!descripcion && <Text style={styles.text}>{descripcion}</Text>}
      {facts.length > 0 && (
        <View style={[styles.row, facts.length > 1 && styles.spread]}>
          {facts.map((fact) => (
            <Text key={String(fact)} style={styles.text}>
              {fact}
            </Text>
          ))}
        </View>
      )}
    </Card>
  );
}
