/*
 * Shows the result of an action as an icon, a title, an optional subtitle and one button, coloured
 * for success or failure. The content is not mounted by a screen: showResponse hands it to the
 * sheet whose ref lies in the store's config, so plain functions outside React can call it too.
 * The button closes that same sheet.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { currentState } from '../../core/store/storeAccess';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton } from '../buttons/FullButton';
import { ThemeIcon } from '../pictures/ThemeIcon';

export interface Response {
  title: string;
  subtitle?: string;
  isFailure?: boolean;
  /**
   * Left out or empty, it gives way to the translated default, because `||` also skips an empty
   * string.
   */
  buttonText?: string;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: dimensions.margin_m },
    title: { ...fonts.bold, textAlign: 'center' },
    subtitle: { ...fonts.mediumRegular, color: colors.general_1, textAlign: 'center' },
    button: { alignSelf: 'stretch', marginTop: dimensions.margin_s },
  });

function ResponseModal({ title, subtitle, isFailure, buttonText, onClose }: Response & { onClose: () => void }) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const color = isFailure ? colors.error_text : colors.success_text;
  return (
    <View style={styles.content}>
      <ThemeIcon
        icon={isFailure ? images.sadFace_frown : images.smile}
        size={dimensions.size_64}
        strokeWidth={dimensions.icons_stroke_width_large}
        color={color}
      />
      <Text accessibilityRole="header" style={[styles.title, { color }]}>
        {title}
      </Text>
      {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      <FullButton title={buttonText || t('response_modal_button')} onPress={onClose} style={styles.button} />
    </View>
  );
}

/** Tells the outcome of a change in the app's sheet, which stays when the screen that opened it steps back. */
export function showResponse(response: Response): void {
  // Read at each call, as the ref is filled only while a sheet is mounted. Without one the
  // response is dropped silently.
  const sheet = currentState().config.modalRef?.current;
  // `close` is passed on without its object, so a handle's methods must not rely on `this`.
  sheet?.open({ children: <ResponseModal {...response} onClose={sheet.close} />, testID: 'ResponseModal' });
}
