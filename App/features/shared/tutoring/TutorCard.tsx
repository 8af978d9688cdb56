/*
 * Shows one tutorship as a card with photo, name, period and number of observations, seen from
 * either side. `student` switches the name and the status code together, while the period and the
 * count are read the same way for both. The time zone comes from the store, as the dates are
 * written for the user's zone.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { formFor } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { CardTitle } from '../../../ui/cards/CardTitle';
import { Status } from '../../../ui/indicators/Status';
import { CirclePhoto } from '../../../ui/pictures/CirclePhoto';
import { studentName, type TutorshipRecord, tutorName, tutorStatusMapping, writePeriod } from './tutoring';

interface TutorCardProps {
  data: TutorshipRecord;
  /** The card shows the student of the tutorship, in place of the tutor. */
  student?: boolean;
  /**
   * The code comes from `estado_expediente` for a student and from `estado_tutoria` for a tutor;
   * both are looked up in the same status map.
   */
  showStatus?: boolean;
  /**
   * Also draws the title's arrow. Without a handler the count and its word are grouped as one
   * accessible element; with one they aren't grouped apart from the card.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * `minWidth` on the number keeps a single digit from shrinking its badge, and `overflow` clips the
 * background to the rounded corners.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: dimensions.margin_s },
    texts: { flex: 1, minWidth: 0 },
    small: { ...fonts.small, color: colors.general_2 },
    observations: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: dimensions.margin_s / 2,
      marginTop: dimensions.margin_s,
    },
    number: {
      ...fonts.small,
      color: colors.general_1,
      textAlign: 'center',
      minWidth: dimensions.margin_l,
      paddingHorizontal: dimensions.margin_s / 2,
      paddingVertical: dimensions.margin_s / 4,
      backgroundColor: colors.general_3,
      borderRadius: dimensions.border_radius_regular,
      overflow: 'hidden',
    },
  });

export function TutorCard({ data, student, showStatus, onPress, style }: TutorCardProps) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Missing parts of a name are skipped, so this is an empty string, never null, when the record
  // has none of them.
  const name = student ? studentName(data) : tutorName(data);
  // Empty when the record has neither a start nor an end; the line is then left out below.
  const period = writePeriod(data, zone);
  // Uses `??` so that a real zero counts: a total of 0 beside a `numero_observaciones` of 5 shows
  // 0, while a total of null shows 5. With neither, the card shows 0. The same number picks the
  // form of the word beside it.
  const observations = data.total_obs_publi_tutor ?? data.numero_observaciones ?? 0;
  return (
    <View style={style} testID="TutorCard">
      <Card onPress={onPress}>
        <View style={styles.row}>
          <CirclePhoto imageUri={data.photo} namePhoto={name} />
          <View style={styles.texts}>
            {showStatus && (
              <Status
                small
                status={{ codigo: student ? data.estado_expediente : data.estado_tutoria }}
                statusMap={tutorStatusMapping(theme)}
              />
            )}
            <CardTitle hasArrow={!!onPress}>{name}</CardTitle>
            {!!period && <Text style={styles.small}>{period}</Text>}
            <View style={styles.observations} accessible={!onPress}>
              <Text style={styles.number}>{observations}</Text>
              <Text style={styles.small}>{t(formFor(observations, 'tutors_observations'))}</Text>
            </View>
          </View>
        </View>
      </Card>
    </View>
  );
}
