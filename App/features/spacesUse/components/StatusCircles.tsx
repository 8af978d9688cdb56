/*
 * Draws three circles with the number of free, occupied and reserved workplaces. Pressing one
 * opens the list screen with that status and the circle's label as its title. The order and choice
 * of circles are fixed here, while the numbers are looked up in `counts`, whose order therefore
 * does not matter.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { CircleStatus } from '../../../ui/indicators/CircleStatus';
import type { SpaceStatusCount } from '../SpacesUseApi';
import { FREE, getStatusColors, OCCUPIED, RESERVED } from '../spaceTables';

/**
 * The ids must equal the `id_estado` values in the counts, since they are matched by strict
 * equality. `as const` keeps the labels as literal types rather than plain strings, so they can be
 * checked as translation keys.
 */
const CIRCLES = [
  { statusId: FREE, label: 'tabs_available' },
  { statusId: OCCUPIED, label: 'study_rooms_occupied' },
  { statusId: RESERVED, label: 'spaces_occupancy_reserved' },
] as const;

/**
 * Three minimum widths take 84% of the row and leave 16% for the gaps. A fourth circle would need
 * 112% and wrap to a second line.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-around',
      gap: dimensions.margin_s,
      margin: dimensions.margin_m,
    },
    // Equal shares, unless a label needs more.
    circle: { flexGrow: 1, minWidth: '28%' },
  });

/** How many workplaces there are in each status; each circle leads to them. */
export function StatusCircles({ counts }: { counts: readonly SpaceStatusCount[] }) {
  const navigation = useNavigation();
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  return (
    <View style={styles.row}>
      {CIRCLES.map(({ statusId, label }) => {
        // A status absent from the counts shows 0 and its circle is disabled. One that is present
        // with a count of 0 also shows 0 but can still be pressed.
        const status = counts.find(({ id_estado }) => id_estado === statusId);
        const { color, backgroundColor } = getStatusColors(theme, statusId);
        return (
          <CircleStatus
            key={statusId}
            size="xLarge"
            number={status?.num_espacios ?? 0}
            label={t(label)}
            numberColor={color}
            backgroundColor={backgroundColor}
            disabled={!status}
            onPress={() => navigation.navigate(ScreenCodes.services.spacesUse.types, { statusId, title: t(label) })}
            style={styles.circle}
          />
        );
      })}
    </View>
  );
}
