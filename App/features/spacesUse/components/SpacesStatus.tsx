/*
 * Draws the coloured box that tells whether a workplace is free or who occupies it. The wording,
 * icon and colours are chosen by getSpaceStatus; this component adds the names and the link back.
 * A single name follows the title on the same line, while for several people the title carries
 * their number.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { SpaceRecord } from '../SpacesUseApi';
import { getSpaceStatus } from '../spaceTables';

interface SpacesStatusProps {
  status: SpaceRecord['id_estado'];
  people: SpaceRecord['personas'];
  occupancy: SpaceRecord['ocupacion'];
  goBack?: () => void;
}

/**
 * Two hex digits put after the text colour as its alpha: 0x35 is 53 of 255, about 21%. `#112233`
 * becomes `#11223335`, so the theme's text colours must be written as six-digit hex for the border
 * to work.
 */
const BORDER_OPACITY = '35';

const getStyles = ({ dimensions, fonts }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      gap: dimensions.margin_s,
      padding: dimensions.margin_m,
      borderWidth: dimensions.border_ml,
      borderRadius: dimensions.border_radius_small,
    },
    icon: { marginTop: dimensions.border_l },
    texts: { flex: 1 },
    text: fonts.regular,
    title: fonts.medium,
    again: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: dimensions.margin_s / 2,
      marginTop: dimensions.margin_s,
    },
    link: { ...fonts.regular, textDecorationLine: 'underline' },
  });

/** Says whether the workplace is free, or who is there. */
export function SpacesStatus({ status, people, occupancy, goBack }: SpacesStatusProps) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  // A person without a name stays in the list as an empty string, because the length is also the
  // head count. Two people, one of them unnamed, still count as 2 towards the title and the
  // capacity.
  const names = (people ?? []).map((person) => person?.nombre_completo ?? '');
  // Undefined for a reserved workplace or an unknown status, and then no box is drawn at all.
  const told = getSpaceStatus(status, names.length, occupancy, theme);
  if (!told) return null;

  const { textColor: color, backgroundColor } = told;
  // One translated sentence supplies both the plain text and the link. "Full, choose another"
  // gives `request` "Full" and `link` "choose another", and the comma lost in the split is put
  // back when drawing. Translations must keep one comma followed by a space; without it there is
  // no link, and this line is not shown.
  const [request, link] = told.subtitle2?.split(', ') ?? [];
  return (
    <View style={[styles.box, { backgroundColor, borderColor: `${color}${BORDER_OPACITY}` }]}>
      <ThemeIcon icon={told.icon} small color={color} style={styles.icon} />
      <View style={styles.texts}>
        <View accessible>
          <Text style={[styles.title, { color }]}>
            {names.length > 1 ? told.title : `${told.title} ${names[0] ?? ''}`.trim()}
          </Text>
          {told.subtitle1 && names.length > 0 && (
            <>
              <Text style={[styles.text, { color }]}>{`${told.subtitle1}:`}</Text>
              {names.map((name, index) => (
                <Text key={index} style={[styles.text, { color }]}>{`- ${name}`}</Text>
              ))}
            </>
          )}
        </View>
        {link && (
          <View style={styles.again}>
            <Text style={[styles.text, { color }]}>{`${request},`}</Text>
            <Touchable onPress={goBack} accessibilityRole="link">
              <Text style={[styles.link, { color }]}>{link}</Text>
            </Touchable>
          </View>
        )}
      </View>
    </View>
  );
}
