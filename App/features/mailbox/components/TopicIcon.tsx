/*
 * Draws a topic's icon inside a rounded square. One base tone feeds both colours, a tint for the
 * square and a shade for the icon, so they change together.
 */
import { StyleSheet, View } from 'react-native';
import { iconByName } from '../../../Assets/images';
import { calculateShades, calculateTints } from '../../../core/theme/colors';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { MailboxTopic } from '../CommunicationMailboxApi';

/**
 * Exactly a hash and six hex digits in either case: `#1A2b3C` passes, while `#abc` and `red` fail.
 */
const COLOUR = /^#[0-9a-f]{6}$/i;

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    square: {
      width: dimensions.size_56,
      height: dimensions.size_56,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: dimensions.border_radius_regular,
    },
  });

/** The topic's icon, in a dark and a light tone of its colour. */
export function TopicIcon({ topic: { icon, colour } }: { topic: MailboxTopic }) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // A missing, empty or malformed colour gives way to the theme's primary, and to `general_1` when
  // that is null or undefined. The check must precede the tints and shades, which are both
  // computed from this tone.
  const tone = colour && COLOUR.test(colour) ? colour : (colors.primary ?? colors.general_1);
  return (
    <View style={[styles.square, { backgroundColor: calculateTints(tone)[7] }]}>
      <ThemeIcon
        icon={iconByName(images, icon)}
        size={dimensions.icon_size_medium}
        strokeWidth={dimensions.icons_stroke_width_medium}
        color={calculateShades(tone)[4]}
      />
    </View>
  );
}
