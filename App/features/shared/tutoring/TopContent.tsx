/*
 * Lays out a person's photo beside the texts given as children, with a row of buttons below them.
 * The record may name a student or a tutor, so the photo's name and the phone number are each
 * taken from the first source that has one. The button row appears only when it has something to
 * hold.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { EmailButton } from '../../../ui/buttons/EmailButton';
import { PhoneButton } from '../../../ui/buttons/PhoneButton';
import { CirclePhoto } from '../../../ui/pictures/CirclePhoto';
import { studentName, type TutorshipRecord, tutorName } from './tutoring';

interface TopContentProps {
  data: TutorshipRecord;
  /** The texts beside the photo. */
  children?: ReactNode;
  onPressViewAll?: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Taken from the props of `CirclePhoto`, so the type follows that component when it changes.
   */
  photoStyle?: ComponentProps<typeof CirclePhoto>['style'];
  testID?: string;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: dimensions.margin_s, padding: dimensions.margin_m },
    column: { flex: 1, minWidth: 0 },
    buttons: { flexDirection: 'row', alignItems: 'center', marginTop: dimensions.margin_m, gap: dimensions.margin_l },
    viewAll: { flex: 1 },
  });

/** The head of the page about one tutor or one tutored student, with the ways to reach them. */
export function TopContent({
  data,
  children,
  onPressViewAll,
  style,
  photoStyle,
  testID = 'TopContent',
}: TopContentProps) {
  const styles = useStyles(getStyles);
  // A configuration that hasn't loaded or has no `tutors` part counts as false, so the tutor's
  // number stays hidden until it is switched on.
  const showsTutorPhone = useAppSelector(({ config }) => !!config.appConfig?.tutors?.showTutorPhone);
  // The tutor's number wins when it may be shown and isn't empty; otherwise the student's is used.
  // With the setting off, a record that holds both numbers gives the student's.
  const phone = (showsTutorPhone && data.telefono_tutor) || data.telefono_estudiante;
  // Without this check an empty row would still add its top margin. The wrapper around the first
  // button is drawn even without that button: its `flex: 1` keeps the email and phone buttons at
  // the right edge.
  const hasButtons = !!(onPressViewAll || data.email || phone);
  return (
    <View style={[styles.row, style]} testID={testID}>
      <CirclePhoto
        imageUri={data.photo ?? null}
        namePhoto={studentName(data) || tutorName(data) || t('student_photo')}
        style={photoStyle}
      />
      <View style={styles.column}>
        {children}
        {hasButtons && (
          <View style={styles.buttons}>
            <View style={styles.viewAll}>
              {onPressViewAll && <Button label={t('tutors_view_all')} onPress={onPressViewAll} />}
            </View>
            {!!data.email && <EmailButton email={data.email} />}
            {!!phone && <PhoneButton phone={phone} />}
          </View>
        )}
      </View>
    </View>
  );
}
