/*
 * Lays out an optional picture above whatever children it is given, inside a card that can be
 * pressed. The caller's styles come after the own ones in each list, so they win where both set
 * the same property.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { Card } from '../../ui/cards/Card';
import { RemoteImage } from '../../ui/pictures/RemoteImage';

interface ImageCardProps {
  children: ReactNode;
  /**
   * Null, undefined and an empty text all leave the picture out, together with its margin, so the
   * children move up.
   */
  image?: string | null;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the view around the children only, while `contentCardStyle` goes to the card's
   * content, which holds the picture too.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  contentCardStyle?: StyleProp<ViewStyle>;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    card: { minHeight: dimensions.size_152 },
    image: {
      height: dimensions.image_l,
      borderRadius: dimensions.border_radius_small,
      marginBottom: dimensions.margin_s,
    },
    content: { flexGrow: 1 },
  });

/** A card of a list whose entries have a picture. */
export function ImageCard({
  children,
  image,
  onPress,
  style,
  contentContainerStyle,
  contentCardStyle,
}: ImageCardProps) {
  const styles = useStyles(getStyles);
  return (
    <Card style={[styles.card, style]} contentStyle={contentCardStyle} onPress={onPress}>
      {!!image && <RemoteImage address={image} style={styles.image} />}
      <View style={[styles.content, contentContainerStyle]}>{children}</View>
    </Card>
  );
}
