/*
 * Shows an attached file as a card with an icon, its name and a delete button. It does not remove
 * anything itself: the card stays until the parent, told through `onPressDelete`, stops rendering
 * it.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { DeleteButton } from '../../../ui/buttons/DeleteButton';
import { Card } from '../../../ui/cards/Card';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';

interface UploadCardProps {
  /** The name of the attached file. */
  title: string;
  onPressDelete: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Without vertical padding, `minHeight` sets the height of a low card, and larger text can still
 * make it grow.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: dimensions.margin_m,
      minHeight: dimensions.margin_xxxl,
      paddingVertical: 0,
    },
    title: { ...fonts.mediumRegular, flex: 1, color: colors.general_1 },
  });

/**
 * The title takes the width that icon and button leave; cutting a long name in the middle keeps
 * its extension in view.
 */
export function UploadCard({ title, onPressDelete, style }: UploadCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <Card containerStyle={style} contentStyle={styles.content} testID="UploadCard">
      <ThemeIcon icon={images.file} />
      <Text style={styles.title} numberOfLines={1} ellipsizeMode="middle">
        {title}
      </Text>
      <DeleteButton onPress={onPressDelete} />
    </Card>
  );
}
