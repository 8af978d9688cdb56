/*
 * Draws a route as two icon and text items in a row that wraps when the names are long. The caller
 * picks the icon before the origin, and the one before the destination tells a one-way trip from a
 * return trip.
 */
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '../../../../core/theme/icon';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { IconTextItem } from '../../../../ui/cards/IconTextItem';

interface RoutePlacesProps {
  origin?: string | null;
  destination?: string | null;
  icon: IconComponent;
  /** The trip comes back from its destination. */
  isTwoWay?: boolean;
}

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap' },
    place: { ...fonts.mediumRegular, color: colors.general_1 },
  });

/** From where to where; nothing when one of the two isn't known. */
export function RoutePlaces({ origin, destination, icon, isTwoWay }: RoutePlacesProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // An empty string counts as unknown too. The return stands after the hooks because React needs
  // them called in the same order on each render.
  if (!origin || !destination) return null;
  return (
    <View style={styles.row}>
      <IconTextItem icon={icon} text={origin} textStyle={styles.place} />
      <IconTextItem
        icon={isTwoWay ? images.arrowSwitchH : images.arrowRight}
        text={destination}
        textStyle={styles.place}
      />
    </View>
  );
}
