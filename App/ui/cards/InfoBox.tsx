import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { ThemeIcon } from '../pictures/ThemeIcon';

export interface InfoBoxProps {
  text: string;
  close: () => void;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      gap: dimensions.margin_s,
      padding: dimensions.margin_m,
      borderRadius: dimensions.border_radius_regular,
      backgroundColor: colors.info,
    },
    text: { ...fonts.regular, color: colors.general_1, flex: 1 },
  });

export function InfoBox({ text, close, style }: InfoBoxProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={[styles.box, style]} testID="infoBox">
      <Text style={styles.text}>{text}</Text>
      <Touchable onPress={close} accessibityText={t('close')}>
        <ThemeIcon icon={images.close} small color={colors.general_2} />
      </Touchable>
    </View>
  );
}
