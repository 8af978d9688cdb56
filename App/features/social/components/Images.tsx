/*
 * Shows a tweet's photo at a set height, with a round badge near its lower right corner when the
 * tweet has further attachments. `TweetCard` settles both props; nothing here counts the others or
 * opens them.
 */
import { StyleSheet, View } from 'react-native';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { CircleRegular } from '../../../ui/pictures/CircleRegular';
import { RemoteImage } from '../../../ui/pictures/RemoteImage';

interface ImagesProps {
  /**
   * Undefined when the medium came without a `url`. It goes to `RemoteImage` as it is, with the
   * same style either way.
   */
  image?: string;
  /** There are others that the card doesn't show. */
  moreImages: boolean;
}

/**
 * The badge is positioned absolutely, so it overlays the photo and adds nothing to the height of
 * the card.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    image: { height: dimensions.size_168, borderRadius: dimensions.border_radius_regular },
    badge: { position: 'absolute', right: dimensions.margin_s, bottom: dimensions.margin_s },
  });

/** The first photo of a tweet. */
export function Images({ image, moreImages }: ImagesProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View>
      <RemoteImage address={image} style={styles.image} />
      {moreImages && (
        <View style={styles.badge} testID="moreImages">
          <CircleRegular backgroundColor={colors.terciary}>
            <images.moreImages
              width={dimensions.icon_size}
              height={dimensions.icon_size}
              stroke={readableColor(colors.base, colors.terciary)}
              strokeWidth={dimensions.icons_stroke_width_medium}
            />
          </CircleRegular>
        </View>
      )}
    </View>
  );
}
