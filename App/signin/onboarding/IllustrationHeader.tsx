import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IllustrationProps } from '../../Assets/illustrations/illustrations';
import { readableColor } from '../../core/theme/readableColor';
import { useTheme } from '../../core/theme/ThemeProvider';
import { TransparentHeader } from '../../ui/headers/TransparentHeader';

interface IllustrationHeaderProps {
  image: ComponentType<IllustrationProps>;
  useHeader?: boolean;
  goBack?: () => void;
  style?: StyleProp<ViewStyle>;
}

const SHAPE_HEIGHT = 313 / 360;
const IMAGE_SIZE = 0.75;

const styles = StyleSheet.create({
  header: { position: 'absolute', left: 0, right: 0 },
  image: { position: 'absolute', top: 0, alignSelf: 'center' },
});

/** An illustration on a wave of the university's colour. */
export function IllustrationHeader({ image: Image, useHeader = true, goBack, style }: IllustrationHeaderProps) {
  const { colors, images } = useTheme().theme;
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <View style={style}>
      <images.welcomeShape width={width} height={width * SHAPE_HEIGHT} fill={colors.primary} />
      {useHeader && (
        <TransparentHeader
          goBack={goBack}
          iconColor={readableColor(colors.white, colors.primary)}
          style={[styles.header, { top }]}
        />
      )}
      <Image width={width * IMAGE_SIZE} height={width * IMAGE_SIZE} fill={colors.primary} style={styles.image} />
    </View>
  );
}
