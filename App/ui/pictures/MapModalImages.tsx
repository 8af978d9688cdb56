/*
 * Shows a titled row of pictures that scrolls sideways. The addresses arrive as one string, which
 * is split at the commas, and each part is loaded by its own `RemoteImage`. Without a string
 * nothing is drawn, not even the title.
 */
import { ScrollView, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { rowStop } from '../lists/rowStop';
import { RemoteImage } from './RemoteImage';
import { ThemeIcon } from './ThemeIcon';

export interface MapModalImagesProps {
  /** One address, or several separated by commas. */
  images?: string | null;
  title?: string;
  iconShow?: boolean;
  /**
   * Despite its name a whole text style, laid over the title's own; `titleStyle` goes to the row
   * around it.
   */
  titleColor?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * `RemoteImage` needs its size from the style, so that a picture keeps its place while it loads.
 */
const PICTURE = { height: 120, width: 160 };

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    container: { marginVertical: dimensions.margin_s, marginHorizontal: dimensions.margin_m },
    titleRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: dimensions.margin_s,
      marginBottom: dimensions.margin_s,
    },
    title: { ...fonts.regular, color: colors.general_1 },
    pictures: { gap: dimensions.margin_s },
    picture: PICTURE,
  });

export function MapModalImages({ images, title, iconShow, titleColor, titleStyle, style }: MapModalImagesProps) {
  const { theme } = useTheme();
  const { colors } = theme;
  const styles = useStyles(getStyles);
  // Stands below the hooks, which have to run in the same order at every rendering, with pictures
  // or without.
  if (!images) return null;
  // Names the row and numbers its pictures: with the title `Hall`, `a.png, ,b.png` gives `Hall 1`
  // and `Hall 2`, because the empty part is dropped before the counting.
  const name = title ?? t('images_modal_title');
  return (
    <View style={[styles.container, style]} testID="mapModalImages">
      <View style={[styles.titleRow, titleStyle]}>
        {iconShow && <ThemeIcon icon={theme.images.image} small color={colors.general_2} />}
        <Text style={[styles.title, titleColor]}>{name}</Text>
      </View>
      <ScrollView
        {...rowStop(name)}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pictures}
      >
        {images
          .split(/\s*,\s*/)
          .filter(Boolean)
          .map((address, index) => (
            <RemoteImage key={index} address={address} style={styles.picture} alt={`${name} ${index + 1}`} />
          ))}
      </ScrollView>
    </View>
  );
}
