/*
 * Writes a room's name followed by its id in brackets, either bare or as a heading.
 */
import { StyleSheet, Text } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';

interface RoomNameProps {
  name?: string | null;
  /** What people know the room by. */
  id?: string | number | null;
}

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({
    name: { ...fonts.medium, color: colors.general_1 },
    largeName: { ...fonts.bold, color: colors.general_1 },
    id: { ...fonts.regular, color: colors.general_2 },
  });

/**
 * Returns a fragment with a bare string, which React Native accepts only inside a `Text`, so the
 * caller must supply one. Name "Lab" with id "B2" reads "Lab (B2)"; an empty id, or the number 0,
 * leaves the brackets out.
 */
export function RoomName({ name, id }: RoomNameProps) {
  const styles = useStyles(getStyles);
  return (
    <>
      {name}
      {!!id && <Text style={styles.id}>{` (${id})`}</Text>}
    </>
  );
}

/** `large` on the room's own screen. */
export function RoomTitle({ large, ...room }: RoomNameProps & { large?: boolean }) {
  const styles = useStyles(getStyles);
  return (
    <Text style={large ? styles.largeName : styles.name} accessibilityRole="header">
      <RoomName {...room} />
    </Text>
  );
}
