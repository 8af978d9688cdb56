/*
 * Lays out the footer's shortcuts as a row of equal, pressable columns with a thin line between
 * them. It holds no state: the caller picks the shortcuts, and a press navigates straight to the
 * shortcut's screen.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../../ui/buttons/Touchable';
import type { FooterShortcut } from './getMenuFooterMapping';

/**
 * The opacity is appended to the colour as text, so the two must make one valid colour string
 * together. The negative margin takes back the width of the line, and flexGrow shares out what is
 * left of the row.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: dimensions.margin_s, overflow: 'hidden' },
    // The row cuts off the line to the left of its first shortcut.
    shortcut: {
      flexGrow: 1,
      alignItems: 'center',
      gap: dimensions.margin_s,
      marginLeft: -StyleSheet.hairlineWidth,
      padding: dimensions.margin_s,
      borderLeftWidth: StyleSheet.hairlineWidth,
      borderLeftColor: `${colors.general_2}${dimensions.opacity_m}`,
    },
    title: { ...fonts.regular, color: colors.general_1, textAlign: 'center' },
  });

/**
 * Each screen may occur once in data, as it serves as the key. Four shortcuts get a minWidth of
 * 25% each; when a long title makes one wider, the row wraps. An empty list draws an empty row and
 * never reaches the division.
 */
export function MenuFooter({ data }: { data: readonly FooterShortcut[] }) {
  const navigation: ScreenOpener = useNavigation();
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.row} testID="menuFooter">
      {data.map(({ title, iconName, screen }) => {
        // Needs a capital letter, or JSX would take it for the name of a built-in element.
        const Icon = images[iconName];
        return (
          <Touchable
            key={screen}
            // An equal share, unless a title needs more.
            style={[styles.shortcut, { minWidth: `${100 / data.length}%` }]}
            onPress={() => navigation.navigate(screen)}
          >
            <Icon
              width={dimensions.icon_size}
              height={dimensions.icon_size}
              stroke={readableColor(colors.terciary, colors.general_3)}
              strokeWidth={dimensions.icons_stroke_width_normal}
            />
            <Text style={styles.title}>{title}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}
