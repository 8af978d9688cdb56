/*
 * Shows a text in a coloured box, with a title and a close button where the caller gives them. The
 * box holds no state of its own: a press on the button just calls `close`, and the caller has to
 * stop rendering the box.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { ThemeIcon } from '../pictures/ThemeIcon';

export interface InfoBoxProps {
  /** What the text is about; it comes with an icon. */
  title?: string;
  text: string;
  /** Without it the box stays. */
  close?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * `texts` takes the width that the icons leave, so a long text wraps and the close button stays at
 * the far end.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      gap: dimensions.margin_s,
      padding: dimensions.margin_m,
      borderRadius: dimensions.border_radius_regular,
      backgroundColor: colors.info,
    },
    texts: { flex: 1, gap: dimensions.margin_s / 2 },
    title: { ...fonts.mediumSmall, color: colors.general_1 },
    text: { ...fonts.regular, color: colors.general_1 },
  });

export function InfoBox({ title, text, close, style }: InfoBoxProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The title is turned into a boolean first, since React Native fails on an empty string rendered
  // straight into a `View`. `close` is a function or undefined and needs no such step.
  return (
    <View style={[styles.box, style]} testID="infoBox">
      {!!title && <ThemeIcon icon={images.info} color={colors.general_1} small />}
      <View style={styles.texts}>
        {!!title && <Text style={styles.title}>{title}</Text>}
        <Text style={styles.text}>{text}</Text>
      </View>
      {close && (
        <Touchable onPress={close} accessibityText={t('close')}>
          <ThemeIcon icon={images.close} small color={colors.general_2} />
        </Touchable>
      )}
    </View>
  );
}
