import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { IconTextItem } from '../../../ui/cards/IconTextItem';

interface BookingPeriodProps {
  dates: string;
  hours?: string | null;
  /** Beside the dates. */
  button?: ReactNode;
  /** Under the hours. */
  children?: ReactNode;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    block: {
      gap: dimensions.margin_s,
      paddingLeft: dimensions.margin_s,
      borderLeftWidth: dimensions.margin_s / 2,
      borderLeftColor: colors.secondary,
    },
    dates: { flexDirection: 'row', alignItems: 'center' },
    text: { color: colors.general_1 },
  });

/** When a room is reserved, behind a thin bar. */
export function BookingPeriod({ dates, hours, button, children }: BookingPeriodProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.block}>
      <View style={styles.dates}>
        {!!dates && <IconTextItem icon={images.calendar} text={dates} textStyle={styles.text} />}
        {button}
      </View>
      {!!hours && <IconTextItem icon={images.clock} text={hours} textStyle={styles.text} />}
      {children}
    </View>
  );
}
