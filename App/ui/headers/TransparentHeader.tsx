/*
 * Draws a row for one leave button and, below it, an optional title. A press calls the caller's
 * `goBack` if there is one, otherwise `checkGoBack` with the navigation state as it is at the
 * press. Without `goBack` the button shows only where `canLeave` agreed at the render.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { canLeave, checkGoBack } from '../../core/menu/checkGoBack';
import { accentColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { BackButton } from '../buttons/BackButton';
import { CloseButton } from '../buttons/CloseButton';

export interface TransparentHeaderProps {
  /**
   * Giving it also shows the button where `canLeave` would refuse, as that isn't asked then.
   */
  goBack?: () => void;
  title?: string;
  /** A cross at the right instead of an arrow at the left. */
  close?: boolean;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * `minHeight` keeps the row's place when no button is drawn, so the title doesn't move up.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    button: { minHeight: dimensions.margin_xxxl, alignItems: 'flex-start' },
    close: { alignItems: 'flex-end' },
    title: {
      ...fonts.roboto_bold_24,
      color: colors.general_1,
      marginHorizontal: dimensions.margin_m,
      marginTop: -dimensions.margin_s,
    },
  });

export function TransparentHeader({ goBack, title = '', close = false, iconColor, style }: TransparentHeaderProps) {
  // Throws outside a navigator, even when `goBack` is given.
  const navigation = useNavigation();
  const accent = useStyles(accentColor);
  const styles = useStyles(getStyles);
  const LeaveButton = close ? CloseButton : BackButton;
  return (
    <View style={style} testID="TransparentHeader">
      <View style={[styles.button, close && styles.close]}>
        {(goBack || canLeave(navigation)) && (
          <LeaveButton
            goBack={goBack ?? (() => checkGoBack(navigation, navigation.getState()))}
            iconColor={iconColor ?? accent}
            testID="goBack"
          />
        )}
      </View>
      {title !== '' && (
        <Text style={styles.title} accessible accessibilityRole="header" testID="title">
          {title}
        </Text>
      )}
    </View>
  );
}
