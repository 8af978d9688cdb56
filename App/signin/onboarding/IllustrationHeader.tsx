/*
 * Lays an illustration and, if wanted, a transparent header over a coloured shape as wide as the
 * screen. Only the shape takes up room in the layout; the other two are positioned absolutely, so
 * the shape sets the height of the whole.
 */
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IllustrationProps } from '../../Assets/illustrations/illustrations';
import { readableColor } from '../../core/theme/readableColor';
import { useTheme } from '../../core/theme/ThemeProvider';
import { TransparentHeader } from '../../ui/headers/TransparentHeader';
import { usePictureSize } from '../../ui/hooks/usePictureSize';
import { useScreenWidth } from '../../ui/hooks/useScreenWidth';

interface IllustrationHeaderProps {
  image: ComponentType<IllustrationProps>;
  useHeader?: boolean;
  /**
   * Handed to the header, and so without effect when useHeader is false.
   */
  goBack?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** To the picture that lies on it. */
const SHAPE_HEIGHT = 313 / 270;

const styles = StyleSheet.create({
  header: { position: 'absolute', left: 0, right: 0 },
  image: { position: 'absolute', top: 0, alignSelf: 'center' },
});

/** An illustration on a wave of the university's colour. */
export function IllustrationHeader({ image: Image, useHeader = true, goBack, style }: IllustrationHeaderProps) {
  const { colors, images } = useTheme().theme;
  const width = useScreenWidth();
  // Drives both the picture and the shape, which therefore grow together: a size of 270 gives a
  // shape 313 high.
  const size = usePictureSize();
  // The shape begins at the very top, so the header has to be moved down by the inset to stay
  // clear of the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <View style={style}>
      <images.welcomeShape width={width} height={size * SHAPE_HEIGHT} fill={colors.primary} />
      {useHeader && (
        <TransparentHeader
          goBack={goBack}
          iconColor={readableColor(colors.white, colors.primary)}
          style={[styles.header, { top }]}
        />
      )}
      <Image width={size} height={size} fill={colors.primary} style={styles.image} />
    </View>
  );
}
