/*
 * Shows the preview picture of a video under a tinted layer with a play icon in the middle. It
 * handles no press and starts no video, so a touch is left to the card around it. The order of the
 * layers matters: the still comes first and the tint paints over it.
 */
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { RemoteImage } from '../../../ui/pictures/RemoteImage';

/**
 * The tint's colour is the theme's colour text with `opacity_m` put directly after it, so the two
 * must form one valid colour when joined.
 */
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    block: { height: dimensions.size_168, borderRadius: dimensions.border_radius_regular, overflow: 'hidden' },
    still: StyleSheet.absoluteFill,
    /** Sets the icon apart from a still of its own colour. */
    tint: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: `${colors.general_2}${dimensions.opacity_m}`,
    },
  });

/** The still of a tweet's video, which plays on the social network. */
export function VideoCapture({ video }: { video?: string }) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.block} testID="videoCapture">
      <RemoteImage address={video} style={styles.still} />
      <View style={styles.tint}>
        <images.playCircle
          width={dimensions.size_59}
          height={dimensions.size_59}
          stroke={colors.base}
          strokeWidth={dimensions.icons_stroke_width}
        />
      </View>
    </View>
  );
}
