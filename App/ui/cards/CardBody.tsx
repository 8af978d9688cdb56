import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';

interface CardBodyProps {
  children: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ body: { padding: dimensions.margin_m, borderRadius: dimensions.border_radius_regular } });

/** The pressable part of a card without padding. A button can't lie in another, so those of the card are below it. */
export function CardBody({ children, onPress, style }: CardBodyProps) {
  const styles = useStyles(getStyles);
  const look = [styles.body, style];
  return onPress ? (
    <Touchable style={look} onPress={onPress}>
      {children}
    </Touchable>
  ) : (
    <View style={look}>{children}</View>
  );
}
