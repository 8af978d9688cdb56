/*
 * Shows one step of a request's processing in a card: the decision, the name that goes with it
 * and, once unfolded, the remarks. Each of the three may be missing from the answer and is then
 * left out, and whether the remarks are open is remembered by the card itself.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Card } from '../../../ui/cards/Card';
import { StatusBox } from '../../../ui/indicators/StatusBox';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { ObservationCard } from '../../shared/ObservationCard';
import type { TrainingProcessingStep } from '../TrainingApi';

/**
 * In the row, space-between pushes the label and the eye icon to opposite edges, so that the whole
 * width between them can be pressed.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    name: { ...fonts.regular, color: colors.general_1 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: dimensions.margin_m,
    },
    label: { ...fonts.regular, color: colors.general_2 },
    observations: { marginTop: dimensions.margin_s },
  });

/** What one office has decided about a request, with its remarks to unfold. */
export function TrainingRequestNotification({ notification }: { notification: TrainingProcessingStep }) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Each card has its own state, so opening the remarks of one leaves the others as they are. They
  // start folded.
  const [isShown, setIsShown] = useState(false);
  const { estado_tramitacion, nombre_tramitador, observaciones } = notification;
  // The decision is shown as it was received, in the same grey whatever it says. Without remarks
  // there is no row to press, so isShown stays false and the ObservationCard below needs no check
  // of its own. The expanded state tells a screen reader what sighted users see from the eye icon
  // changing.
  return (
    <Card testID="TrainingRequestNotification">
      {!!estado_tramitacion && (
        <StatusBox small label={estado_tramitacion} color={colors.general_3} textColor={colors.general_2} />
      )}
      {!!nombre_tramitador && <Text style={styles.name}>{nombre_tramitador}</Text>}
      {!!observaciones && (
        <Touchable style={styles.row} onPress={() => setIsShown(!isShown)} accessibilityState={{ expanded: isShown }}>
          <Text style={styles.label}>{t('training_observations')}</Text>
          <ThemeIcon icon={isShown ? images.eyeOff : images.eye} small />
        </Touchable>
      )}
      {isShown && <ObservationCard data={observaciones} containerStyle={styles.observations} />}
    </Card>
  );
}
