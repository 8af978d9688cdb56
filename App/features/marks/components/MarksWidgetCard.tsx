/*
 * Draws one subject as a card of fixed width: its mark, name and exam call, a notice about a
 * requested review, and a button to request one. The last call of the subject decides nearly all
 * of it, but surveys pending in any of its calls hide the mark. Without a subject the card shows a
 * placeholder and has no actions. The card changes nothing itself: presses and review requests go
 * to its owner.
 */
import { StyleSheet, Text, View } from 'react-native';
import { writeNumber } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Button } from '../../../ui/buttons/Button';
import { Card } from '../../../ui/cards/Card';
import { CardBody } from '../../../ui/cards/CardBody';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import {
  canRequestReview,
  currentCall,
  describeReview,
  isIncompatible,
  isReviewRequested,
  pendingSurveys,
} from '../examCalls';
import type { SubjectMarks } from '../MarksApi';
import { MarkNotice } from './MarkNotice';

interface MarksWidgetCardProps {
  /** Absent while the marks are loading. */
  subject?: SubjectMarks;
  /**
   * Handed to the card's body only once there is a subject, so a card that is still loading has
   * nothing to press.
   */
  onPress: () => void;
  /**
   * Gets the whole subject, as the owner needs both its name and its current call.
   */
  onRequestRevision: (subject: SubjectMarks) => void;
}

/**
 * The row that replaces a hidden mark is at least as high as a line of the mark, so what follows
 * doesn't move up. The notice takes the height left over and sits at its lower end.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { width: dimensions.size_264, minHeight: dimensions.size_163, margin: dimensions.margin_s / 2 },
    content: { padding: 0 },
    about: { flex: 1 },
    mark: { ...fonts.roboto_bold_24, color: colors.general_1 },
    hidden: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: dimensions.margin_s,
      minHeight: fonts.roboto_bold_24.lineHeight,
    },
    hiddenText: { ...fonts.regular, color: colors.general_1 },
    title: { ...fonts.medium, color: colors.general_1 },
    call: { ...fonts.regular, color: colors.general_2, marginTop: dimensions.margin_s / 2 },
    incompatible: {
      ...fonts.roboto_bold_14,
      color: readableColor(colors.status_red, colors.base),
      marginTop: dimensions.margin_s / 2,
    },
    notice: { flex: 1, justifyContent: 'flex-end', marginTop: dimensions.margin_s },
    review: { alignSelf: 'center', padding: dimensions.margin_s, marginBottom: dimensions.margin_s },
  });

/**
 * Being a component of its own, it is mounted only when a subject exists, so its hooks and reads
 * need no check for a missing one.
 */
function CardContent({ subject }: { subject: SubjectMarks }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const zone = useAppSelector((state) => state.user.timeZone);
  // A subject without calls gets an empty object: its fields read as undefined and the checks on
  // incompatibility and reviews come out false.
  const call = currentCall(subject) ?? {};
  const { calificacion_numerica, descripcion_calificacion } = call;
  // Looks through all calls of the subject, not just the current one: a survey left over from an
  // earlier call hides this mark too.
  const isHidden = pendingSurveys(subject).length > 0;
  // A missing or zero number gives way to the description if there is one: 0 with "Absent" shows
  // "Absent", 0 without a description is written as a number, and 7.5 is written as a number
  // whatever its description. Incompatibility is kept back along with a hidden mark, while a
  // requested review is announced even then. Its notice has a general text for when the date or
  // the place isn't known yet.
  return (
    <>
      {isHidden ? (
        <View style={styles.hidden}>
          <ThemeIcon icon={images.eyeOff} />
          <Text style={styles.hiddenText}>{t('marks_view_marks_button')}</Text>
        </View>
      ) : (
        <Text style={styles.mark} numberOfLines={1}>
          {(Number(calificacion_numerica ?? 0) === 0 && descripcion_calificacion) || writeNumber(calificacion_numerica)}
        </Text>
      )}
      <BrandLineIcon />
      <Text style={styles.title} numberOfLines={2}>
        {subject.nombre_asignatura}
      </Text>
      <Text style={styles.call} numberOfLines={1}>
        {call.nombre_convocatoria}
      </Text>
      {!isHidden && isIncompatible(call) && <Text style={styles.incompatible}>{t('incompatible')}</Text>}
      {isReviewRequested(call) && (
        <View style={styles.notice}>
          <MarkNotice label={describeReview(call, zone)?.trim() ?? t('revision_requested_home')} />
        </View>
      )}
    </>
  );
}

/** A subject's mark on the home screen. */
export function MarksWidgetCard({ subject, onPress, onRequestRevision }: MarksWidgetCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Undefined while loading and also for a subject without calls; in both cases there is no
  // button.
  const call = subject && currentCall(subject);
  // The button lies beside the pressable body, not inside it. It and the notice of a requested
  // review exclude each other, since a review can't be requested once it has been.
  return (
    <Card containerStyle={styles.card} adjustToContainer contentStyle={styles.content}>
      <CardBody style={styles.about} onPress={subject && onPress}>
        {subject ? <CardContent subject={subject} /> : <BasicPlaceholder />}
      </CardBody>
      {call && canRequestReview(call) && (
        <ActionSubject value={subject.nombre_asignatura}>
          <Button
            icon={images.fileCheck}
            label={t('revision_request')}
            small
            style={styles.review}
            onPress={() => onRequestRevision(subject)}
          />
        </ActionSubject>
      )}
    </Card>
  );
}
