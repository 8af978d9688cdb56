/*
 * Draws an icon, a title and a description in a centred column, and fills in what the caller
 * leaves out. The icon can be switched off, and the description takes no room when it is missing.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { ErrorMessageStyles } from './ErrorMessageStyles';

export interface ErrorMessageProps {
  title?: string;
  description?: string;
  icon?: IconComponent;
  showIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * An empty title counts as missing and becomes the `data_empty` text, so some title is asked for
 * in every case. `style` goes to the outer view, which leaves the margin of the inner container as
 * it is.
 */
export function ErrorMessage({ title, description, icon, showIcon = true, style }: ErrorMessageProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(ErrorMessageStyles);
  return (
    <View style={style}>
      <View style={styles.container}>
        {showIcon && (
          <ThemeIcon
            icon={icon ?? images.fileX}
            size={dimensions.size_64}
            strokeWidth={dimensions.icons_stroke_width_normal}
            color={colors.general_2_50}
            style={styles.icon}
          />
        )}
        <Text style={styles.title}>{title || t('data_empty')}</Text>
        {!!description && <Text style={styles.description}>{description}</Text>}
      </View>
    </View>
  );
}
