/*
 * Renders one tutor observation as a card: its date, then the subject, then the text if there is
 * any. Subject and text are cut after three and two lines, so a long observation can't be read in
 * full here. The caller decides through `onPress` whether the card leads further.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { ObservationDate } from './ObservationDate';
import type { TutorObservation } from './tutoring';

interface ObservationsCardProps {
  data: TutorObservation;
  /** Shows whether the student may read it. */
  showStatus?: boolean;
  /**
   * Also decides whether the open icon stands beside the subject; without a handler the card gives
   * no such hint.
   */
  onPress?: () => void;
  /**
   * Goes to the outer View and not to the Card, so it places the card among its neighbours.
   */
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { flexDirection: 'row', alignItems: 'flex-start', gap: dimensions.margin_s },
    subject: { ...fonts.medium, color: colors.general_1, flex: 1 },
    text: { ...fonts.small, color: colors.general_2, marginTop: dimensions.margin_s / 2 },
  });

/** The beginning of an observation; `ObservationModal` shows the whole. */
export function ObservationsCard({ data, showStatus, onPress, style }: ObservationsCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={style} testID="ObservationsCard">
      <Card onPress={onPress}>
        <ObservationDate data={data} showStatus={showStatus} />
        <View style={styles.title}>
          <Text style={styles.subject} numberOfLines={3} accessibilityRole="header">
            {data.asunto_observacion}
          </Text>
          {onPress && <ThemeIcon icon={images.openModal01} />}
        </View>
        {!!data.observacion && (
          <Text style={styles.text} numberOfLines={2}>
            {data.observacion}
          </Text>
        )}
      </Card>
    </View>
  );
}
