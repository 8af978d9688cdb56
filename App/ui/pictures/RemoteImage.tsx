import { Image } from 'expo-image';
import { type ReactNode, useEffect, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { useIsConnected } from '../../core/config/useIsConnected';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { secureAddress } from '../../platform/allowedLink';
import { ThemeIcon } from './ThemeIcon';

export interface RemoteImageProps {
  address?: string | null;
  /** What the picture shows; one without it is decoration. */
  alt?: string;
  /** Stands in the picture's place when there is none, or when it can't be loaded. */
  fallback?: ReactNode;
  /** Has to give the size: the picture keeps its place while it loads, and is decoded no larger than it is shown. */
  style: StyleProp<ImageStyle>;
}

const FADE_IN = 150;

const getStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    place: { backgroundColor: colors.general_3, overflow: 'hidden' },
    fallback: { alignItems: 'center', justifyContent: 'center' },
  });

/** A picture of the back end. */
export function RemoteImage({ address, alt, fallback, style }: RemoteImageProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const [failed, setFailed] = useState<string>();
  const isConnected = useIsConnected();
  // Back online, what couldn't be loaded comes after all.
  useEffect(() => {
    if (isConnected) setFailed(undefined);
  }, [isConnected]);

  if (!address || address === failed) {
    return (
      <View style={[styles.place, styles.fallback, style]}>
        {fallback ?? (
          <ThemeIcon
            icon={images.image}
            size={dimensions.icon_size_medium}
            strokeWidth={dimensions.icons_stroke_width_normal}
            color={colors.general_2_50}
          />
        )}
      </View>
    );
  }
  return (
    <Image
      source={secureAddress(address)}
      style={[styles.place, style]}
      transition={FADE_IN}
      onError={() => setFailed(address)}
      accessible={!!alt}
      accessibilityLabel={alt ?? ''}
    />
  );
}
