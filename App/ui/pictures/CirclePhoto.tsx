import { useState } from 'react';
import { Animated, type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { PhotoPlaceholder } from '../placeholders/PhotoPlaceholder';
import { DefaultPhoto } from './DefaultPhoto';
import { useFadeIn } from './useFadeIn';

interface CirclePhotoProps {
  /** Null when the person has no photo, and absent until that is known. */
  imageUri?: string | null;
  size?: number;
  /** Of the picture that stands for a missing photo. */
  iconSize?: number;
  namePhoto?: string;
  style?: StyleProp<ViewStyle & ImageStyle>;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({ photo: { backgroundColor: colors.general_3, marginRight: dimensions.margin_s } });

/** A person's photo, which comes after the rest of their record. */
export function CirclePhoto({ imageUri, size, iconSize, namePhoto, style }: CirclePhotoProps) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const [wasKnown] = useState(imageUri !== undefined);
  const { opacity, start } = useFadeIn(wasKnown);
  if (imageUri === undefined) return <PhotoPlaceholder size={size} />;
  if (!imageUri) return <DefaultPhoto {...{ size, iconSize, namePhoto, style }} disableAnimation={wasKnown} />;
  const diameter = size ?? dimensions.image_s;
  return (
    <Animated.Image
      source={{ uri: imageUri }}
      style={[styles.photo, { width: diameter, height: diameter, borderRadius: diameter / 2, opacity }, style]}
      onLoadEnd={start}
      accessible
      accessibilityRole="image"
      accessibilityLabel={namePhoto}
      testID="CirclePhoto"
    />
  );
}
