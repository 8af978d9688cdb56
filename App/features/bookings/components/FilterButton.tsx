/*
 * Draws a filter icon with its label and runs the caller's action when pressed. The dot on the
 * icon follows the booking filters in the store and not a prop, so it appears and goes without
 * help from the screen that uses the button.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '../../../core/store/hooks';
import { accentColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { hasAdvancedFilters } from '../bookingFilters';

interface FilterButtonProps {
  label: string;
  onPress: () => void;
}

/**
 * Takes the theme whole, since accentColor needs all of it. The dot is a circle because its radius
 * is half its width, and it stands out past the icon by a quarter of margin_s: with a margin_s of
 * 8 it is 8 wide, has a radius of 4 and protrudes by 2.
 */
const getStyles = (theme: Theme) => {
  const { colors, dimensions, fonts } = theme;
  return StyleSheet.create({
    button: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    label: { ...fonts.regular, color: accentColor(theme) },
    dot: {
      position: 'absolute',
      top: 0,
      right: -dimensions.margin_s / 4,
      width: dimensions.margin_s,
      height: dimensions.margin_s,
      borderRadius: dimensions.margin_s / 2,
      backgroundColor: colors.secondary,
    },
  });
};

/** Leads to the advanced search; a dot tells that a filter is set there. */
export function FilterButton({ label, onPress }: FilterButtonProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The test runs inside the selector, so the button renders again when the answer changes and not
  // at each edit of a filter.
  const hasFilters = useAppSelector(({ booking }) => hasAdvancedFilters(booking.bookingFilters));
  return (
    <Touchable onPress={onPress} accessibityText={label} style={styles.button}>
      <View>
        <ThemeIcon icon={images.filter} size={dimensions.iconSmall} />
        {hasFilters && <View style={styles.dot} testID="filtersDot" />}
      </View>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}
