import { StyleSheet, Text } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';

interface RoomTitleProps {
  name?: string | null;
  /** What people know the room by. */
  id?: string | number | null;
  /** On the room's own screen. */
  large?: boolean;
}

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({
    name: { ...fonts.medium, color: colors.general_1 },
    largeName: { ...fonts.bold, color: colors.general_1 },
    id: { ...fonts.regular, color: colors.general_2 },
  });

export function RoomTitle({ name, id, large }: RoomTitleProps) {
  const styles = useStyles(getStyles);
  return (
    <Text style={large ? styles.largeName : styles.name} accessibilityRole="header">
      {name}
      {!!id && <Text style={styles.id}>{` (${id})`}</Text>}
    </Text>
  );
}
