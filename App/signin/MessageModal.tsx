/*
 * Shows an icon, an optional title and a text in a bottom sheet with a single button that closes
 * it. The sheet is opened from outside through the ref; the button and the ref's close act on the
 * same inner sheet.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../core/i18n/Translator';
import type { IconComponent } from '../core/theme/icon';
import type { Theme } from '../core/theme/Theme';
import { useTheme } from '../core/theme/ThemeProvider';
import { useStyles } from '../core/theme/useStyles';
import { FullButton } from '../ui/buttons/FullButton';
import { ThemeIcon } from '../ui/pictures/ThemeIcon';
import { BottomModal, type BottomModalHandle } from '../ui/sheets/BottomModal';

interface MessageModalProps {
  ref?: Ref<BottomModalHandle>;
  testID: string;
  icon: IconComponent;
  /** Of the icon and the title. */
  color: string;
  strokeWidth: number;
  title?: string;
  text: string;
}

/**
 * The line height stands after the spread of the regular font, so it replaces the one that the
 * font may bring along.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: dimensions.margin_m, paddingTop: dimensions.margin_m },
    title: { ...fonts.roboto_bold_24, textAlign: 'center' },
    text: {
      ...fonts.regular,
      lineHeight: fonts.mediumRegular.lineHeight,
      color: colors.general_1,
      textAlign: 'center',
    },
    button: { alignSelf: 'stretch', marginTop: dimensions.margin_s },
  });

/** The sheet that tells how a form has ended. */
export function MessageModal({ ref, testID, icon, color, strokeWidth, title, text }: MessageModalProps) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // A ref of its own is needed because the button closes the sheet too, even where the parent
  // passes no ref.
  const sheet = useRef<BottomModalHandle>(null);
  // The handle looks the sheet up at the moment of the call; before the sheet is mounted, open and
  // close do nothing.
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));
  return (
    <BottomModal ref={sheet} testID={testID}>
      <View style={styles.content}>
        <ThemeIcon icon={icon} size={dimensions.size_64} color={color} strokeWidth={strokeWidth} />
        {title && <Text style={[styles.title, { color }]}>{title}</Text>}
        <Text style={styles.text}>{text}</Text>
        <FullButton title={t('modal_ok')} onPress={() => sheet.current?.close()} style={styles.button} />
      </View>
    </BottomModal>
  );
}
