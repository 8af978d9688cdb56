import { StyleSheet, Text } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';

const PLACE = '[DK]';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    heading: {
      ...fonts.mediumRegular,
      color: colors.general_1,
      textAlign: 'center',
      marginBottom: dimensions.margin_s,
    },
    service: fonts.medium,
  });

/** A text with the service's name in its marked place, else at its end. */
export function DokaroHeading({ text }: { text: string }) {
  const styles = useStyles(getStyles);
  const [before, after] = (text.includes(PLACE) ? text : `${text} ${PLACE}`).split(PLACE);
  return (
    <Text style={styles.heading} accessible accessibilityRole="header">
      {before}
      <Text style={styles.service}>Dokaro</Text>
      {after}
    </Text>
  );
}
