import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { CircleXLarge } from '../../../ui/CircleXLarge';
import { readableColor } from '../../../ui/readableColor';
import { Touchable } from '../../../ui/Touchable';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    more: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: dimensions.margin_l },
    text: { ...fonts.regular, color: colors.general_1, marginTop: dimensions.margin_s, textAlign: 'center' },
  });

/** Closes the row of the feed's news. */
export function MoreNews({ onPress }: { onPress: () => void }) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <Touchable style={styles.more} onPress={onPress}>
      <CircleXLarge>
        <images.rss
          width={dimensions.icon_size}
          height={dimensions.icon_size}
          stroke={readableColor(colors.terciary, colors.base)}
          strokeWidth={dimensions.icons_stroke_width_large}
        />
      </CircleXLarge>
      <Text style={styles.text}>{t('news_rss_more')}</Text>
    </Touchable>
  );
}
