/*
 * Shows a collective's code in bold with the brand line beneath it, for the head of a card or of
 * the detail screen.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import type { AbsenceCollectiveSummary } from '../AbsencesPermissionsApi';

interface CollectiveNameProps {
  name: AbsenceCollectiveSummary['codigo_colectivo'];
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({ name: { ...fonts.mediumBold, color: colors.general_1 } });

/**
 * `accessible` joins text and line into one element for screen readers. `style` goes to the outer
 * view, so a caller can let it shrink in a row.
 */
export function CollectiveName({ name, style }: CollectiveNameProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={style} accessible>
      <Text style={styles.name}>{name}</Text>
      <BrandLineIcon />
    </View>
  );
}
