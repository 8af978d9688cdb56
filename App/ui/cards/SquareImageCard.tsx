/*
 * Shows a card with a picture on top and the children below it. With an address the remote image
 * is shown, and the logo is its fallback. Without one the logo takes its place, but not during
 * loading, when the top stays empty and a placeholder stands in the body.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { RemoteImage } from '../pictures/RemoteImage';
import { TopImagePlaceholder } from '../placeholders/TopImagePlaceholder';
import { Card } from './Card';

export interface SquareImageCardProps {
  image?: string | null;
  alt?: string;
  /**
   * Replaces the children only; an image that is already given stays visible meanwhile.
   */
  isLoading?: boolean;
  /**
   * Comes after the default styles, so its height replaces `image_m`. It also sets the height of
   * the logo's box, which otherwise is as high as the logo and its margins need.
   */
  imageHeight?: Pick<ImageStyle, 'height'>;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The body has no top margin because the picture and the logo bring a bottom margin of their own.
 * `loadingBody` gives the margin back for the state in which nothing may stand above.
 */
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    content: { padding: 0, minHeight: dimensions.size_216, width: dimensions.size_264, flex: 1 },
    image: {
      height: dimensions.image_m,
      borderTopLeftRadius: dimensions.border_radius_small,
      borderTopRightRadius: dimensions.border_radius_small,
      marginBottom: dimensions.margin_s,
      backgroundColor: colors.general_background,
    },
    logo: { alignItems: 'center', marginTop: dimensions.margin_s / 2, marginBottom: dimensions.margin_s },
    body: { flexGrow: 1, margin: dimensions.margin_m, marginTop: 0 },
    loadingBody: { marginTop: dimensions.margin_m },
  });

export function SquareImageCard({
  image,
  alt,
  isLoading,
  imageHeight,
  onPress,
  style,
  contentStyle,
  children,
}: SquareImageCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // An empty address counts as none and leads to the logo, like null.
  return (
    <Card style={style} adjustToContainer onPress={onPress} contentStyle={[styles.content, contentStyle]}>
      {image ? (
        <RemoteImage
          address={image}
          alt={alt}
          fallback={<images.universityFooterLogo />}
          style={[styles.image, imageHeight]}
        />
      ) : (
        !isLoading && (
          <View style={[styles.logo, imageHeight]}>
            <images.universityFooterLogo />
          </View>
        )
      )}
      <View style={[styles.body, isLoading && styles.loadingBody]}>
        {/* In a browser the texts themselves would shrink, and be cut, where they need a little more room. */}
        {isLoading ? <TopImagePlaceholder /> : <View>{children}</View>}
      </View>
    </Card>
  );
}
