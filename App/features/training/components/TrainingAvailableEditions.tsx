/*
 * Lists the editions of a course, each in a card with its description and, where possible, buttons
 * to ask for a place and to open its programme. The parent decides whether places can be asked for
 * by passing the handler or leaving it out, and it also keeps the waiting state. A course without
 * editions draws nothing, not even the heading.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Button } from '../../../ui/buttons/Button';
import { Card } from '../../../ui/cards/Card';
import type { TrainingEdition, TrainingItem } from '../TrainingApi';
import { editionProgrammeOf } from '../trainingDocuments';
import { describeEdition } from '../trainingTexts';
import { DocumentButton } from './DocumentButton';

interface TrainingAvailableEditionsProps {
  /**
   * The raw list of the course, so it may be null or undefined as well as empty.
   */
  editions: TrainingItem['ediciones'];
  /** Absent where no place can be asked for. */
  onPressRequest?: (editionId: TrainingEdition['clave_edicion']) => void;
  /** A place is being asked for. */
  isWaiting?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The buttons wrap onto a second line when the row is too narrow; rowGap then keeps the lines
 * apart.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    editions: { gap: dimensions.margin_s },
    caption: { ...fonts.medium, color: colors.general_1 },
    edition: { ...fonts.regular, color: colors.general_1 },
    buttons: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: dimensions.margin_l,
      rowGap: dimensions.margin_s,
      marginTop: dimensions.margin_m,
    },
  });

export function TrainingAvailableEditions({
  editions,
  onPressRequest,
  isWaiting,
  style,
}: TrainingAvailableEditionsProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The descriptions are made for the time zone kept in the user's state, which is why it goes
  // along with each edition.
  const zone = useAppSelector((state) => state.user.timeZone);
  const records = editions ?? [];
  // Comes after the hooks, which must run on each render even when there is nothing to draw.
  if (records.length === 0) return null;
  return (
    <View style={[styles.editions, style]} testID="TrainingAvailableEditions">
      <Text style={styles.caption} accessibilityRole="header">
        {t('training_edition_plural')}
      </Text>
      {records.map((edition, index) => {
        // Looked up before drawing because it decides two things: whether the block of buttons
        // exists at all, and whether DocumentButton has something to show. With neither a handler
        // nor a programme the card holds the description alone.
        const programme = editionProgrammeOf(edition);
        // ActionSubject receives the edition's description, since the buttons of every card have
        // the same labels. The handler is given the edition's own code, while isWaiting disables
        // the request buttons of all editions at once, not just the one pressed.
        return (
          <Card key={edition.clave_edicion ?? index}>
            <Text style={styles.edition}>{describeEdition(edition, zone)}</Text>
            {(onPressRequest || programme) && (
              <ActionSubject value={describeEdition(edition, zone)}>
                <View style={styles.buttons}>
                  {onPressRequest && (
                    <Button
                      small
                      icon={images.roundChecked}
                      label={t('training_request')}
                      onPress={() => onPressRequest(edition.clave_edicion)}
                      disabled={isWaiting}
                    />
                  )}
                  <DocumentButton document={programme} />
                </View>
              </ActionSubject>
            )}
          </Card>
        );
      })}
    </View>
  );
}
