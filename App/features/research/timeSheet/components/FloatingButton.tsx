/*
 * Wraps the full-width button so that it floats at the bottom and is inactive without a
 * connection.
 */
import { StyleSheet } from 'react-native';
import { useIsConnected } from '../../../../core/config/useIsConnected';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { FullButton, type FullButtonProps } from '../../../../ui/buttons/FullButton';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ button: { marginHorizontal: dimensions.margin_m, marginBottom: dimensions.margin_m } });

/** The button over the end of a list, for what needs a connection. */
export function FloatingButton({
  isActive = true,
  ...button
}: Pick<FullButtonProps, 'title' | 'onPress' | 'isActive'>) {
  // The caller's isActive can only restrict the button further: true while offline still gives an
  // inactive button, and leaving it out means that the connection alone decides.
  const styles = useStyles(getStyles);
  const isConnected = useIsConnected();
  return <FullButton {...button} isActive={isActive && isConnected} floatingBottom style={styles.button} />;
}
