/*
 * Draws one subject as a card: its name and code on top, then a row for each of its groups that
 * opens the course outside the app. The groups come ready sorted under their subject from the
 * store, so the card only handles missing fields. Courses without a subject arrive here as a
 * subject without a name and get a general title.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Card } from '../../../ui/cards/Card';
import { openOutside } from '../../../ui/openOutside';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { actionLabel } from '../../../ui/texts/accessibilityTexts';
import type { QuillonSubject } from '../quillonSlice';

/**
 * Vertical margins don't collapse in React Native, so each card brings half of the gap: two
 * neighbours with margin_s / 2 each stand margin_s apart.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    name: { ...fonts.medium, color: colors.general_1 },
    code: { ...fonts.regular, color: colors.general_2 },
    group: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: dimensions.margin_m,
      paddingVertical: dimensions.margin_s,
    },
    groupName: { ...fonts.regular, color: colors.general_1, flex: 1 },
    separator: { height: dimensions.border_s, backgroundColor: colors.general_3 },
  });

/** A subject, with a link to the course of each of its groups. */
export function QuillonCard({ data: { code, name, groups } }: { data: QuillonSubject }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // A subject named Genetics with code 10 reads "Genetics  [10]", while one with neither shows
  // only the general title. The double negation keeps an empty code or a 0 from being printed by
  // itself. Groups are keyed by their position, since name and address may both be missing or
  // repeated. The separator stands before each row but the first, so three groups get two lines. A
  // row without an address stays visible, but pressing it does nothing.
  return (
    <Card containerStyle={styles.card} testID="QuillonCard">
      <Text style={styles.name} accessibilityRole="header">
        {name || t('quillon_other_courses')}
        {!!code && <Text style={styles.code}>{`  [${code}]`}</Text>}
      </Text>
      <BrandLineIcon />
      {groups.map(({ fullname, url }, index) => (
        <View key={index}>
          {index > 0 && <View style={styles.separator} />}
          <Touchable
            style={styles.group}
            onPress={() => url && openOutside(url)}
            accessibilityRole="link"
            accessibityText={actionLabel(fullname ?? '', name)}
          >
            <Text style={styles.groupName}>{fullname}</Text>
            <ThemeIcon icon={images.externalLink} />
          </Touchable>
        </View>
      ))}
    </Card>
  );
}
