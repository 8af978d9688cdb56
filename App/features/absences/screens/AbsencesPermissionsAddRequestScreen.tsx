/*
 * Shows the form for a new leave request and sends it. A collective is chosen first, then a type;
 * from the type follow the years on offer, the dates and whether a time is asked for, and then the
 * number of days. `useAbsenceType` and `useExercises` hold collective, type and period, `filled`
 * holds the other fields, and the draft is put together from both on each render. It is stored
 * once the person has changed something, dropped when the request is sent, and put back if sending
 * fails.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { parseFullDateReducedFormat } from '../../../core/DateUtils';
import { writeCount } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import type { FilePayload } from '../../../core/pickFile';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { BottomCard } from '../../../ui/cards/BottomCard';
import { TagGroup } from '../../../ui/chips/TagGroup';
import { FieldError } from '../../../ui/fields/FieldError';
import { FileField } from '../../../ui/fields/FileField';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { InputBox } from '../../../ui/fields/InputBox';
import { TimePicker } from '../../../ui/fields/TimePicker';
import { Header } from '../../../ui/headers/Header';
import { useChange } from '../../../ui/hooks/useChange';
import { StatusBox } from '../../../ui/indicators/StatusBox';
import { ConnectionErrorMessage } from '../../../ui/messages/ConnectionErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { KeyboardScrollView } from '../../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { useFormDraft } from '../../shared/drafts/useFormDraft';
import { joinTexts } from '../../shared/event/eventDates';
import { DateRange } from '../../shared/filters/DateRange';
import { useMenuEntry } from '../../shared/menuEntry';
import type { AbsenceType } from '../AbsencesPermissionsApi';
import { type AbsenceDates, datesOf, hasFixedDates, NO_DATES, takesHours, withEnd, withStart } from '../absenceDates';
import AbsencesPermissionsActions, { type AbsencePeriod } from '../absencesPermissionsSlice';
import { useAbsenceType } from '../useAbsenceType';
import { useDurationDays } from '../useDurationDays';
import { useExercises } from '../useExercises';

/** What is filled in for a new request. */
interface AbsenceDraft {
  collective?: string;
  /** The type to which period, dates and time belong. */
  type?: AbsenceType;
  period?: AbsencePeriod['tid'];
  dates: AbsenceDates;
  /** How long it takes, like "01:30". */
  time?: string;
  /**
   * Text, as the person typed it. Days that were counted aren't kept in the draft; they come anew
   * from `useDurationDays`.
   */
  typedDays: string;
  reason: string;
  file: FilePayload | null;
}

/**
 * Adds this form to the type of the shared drafts, so that the key 'absences' has a known shape.
 */
declare module '../../shared/drafts/draftsSlice' {
  interface Drafts {
    absences: AbsenceDraft;
  }
}

/**
 * The screen tells an untouched form by comparing with this very object, so it has to be passed to
 * `useFormDraft` itself; a copy would make the form count as changed from the start.
 */
const EMPTY: AbsenceDraft = { dates: NO_DATES, typedDays: '', reason: '', file: null };

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    collectives: { margin: dimensions.margin_m, marginBottom: 0 },
    fields: { gap: dimensions.margin_m, padding: dimensions.margin_m, paddingTop: dimensions.margin_s },
    counts: { ...fonts.regular, color: colors.general_1 },
    days: { marginBottom: 0 },
  });

/**
 * Compares text and not numbers: "1" takes the singular, while "3", and also "1.0", is put in the
 * place of `[NUMDAYS]`.
 */
const describeDays = (days: string) =>
  days === '1'
    ? t('absences_permissions_selected_duration_singular')
    : t('absences_permissions_selected_duration').replace('[NUMDAYS]', days);

/** Asks for leave. What follows from the type is filled in; nothing is checked before the back end does. */
export function AbsencesPermissionsAddRequestScreen() {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const title = useMenuEntry()?.title ?? undefined;
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Height of the card with the save button. The scroll view gets as much padding below, so that
  // the last field can be scrolled clear of it.
  const [cardHeight, setCardHeight] = useState(0);
  const [isWaiting, setIsWaiting] = useState(false);

  const { filled: begun, findKept, keep } = useFormDraft('absences', EMPTY);
  const { collective, type, collectiveTags, typeSelector, ...leave } = useAbsenceType(begun);
  // With any message the fields and the save button go, but the collective tags stay, so that
  // another collective can still be tried.
  const isOpen = leave.wasChosen && !leave.message;
  const exercises = useExercises(collective, type, begun.period);
  // Just the first render reads `begun` here; a draft that is stored later doesn't flow back into
  // the fields.
  const [filled, setFilled] = useState(begun);
  const { dates, time, typedDays, reason, file } = filled;
  // What the form fills in by itself is no draft.
  const [isOwn, setIsOwn] = useState(begun !== EMPTY);
  // For changes made by the person: it marks the form as theirs, from which moment the draft is
  // kept. Merging into the last state lets two changes in a row both survive.
  const fill = (changes: Partial<AbsenceDraft>) => {
    setIsOwn(true);
    setFilled((last) => ({ ...last, ...changes }));
  };
  // Setting state during render makes React render again at once, before the children get the old
  // dates with the new type. It ends because `filled.type` then equals `type`. They are compared
  // by reference, so `useAbsenceType` has to give back the same object from render to render, or
  // this would never settle.
  if (filled.type !== type) {
    // The first type is there by itself.
    if (filled.type) setIsOwn(true);
    // Reason and file stay, as they don't depend on the type. The period is cleared both here and
    // in the hook, because the draft falls back on `filled.period` when the hook has none.
    setFilled({ ...filled, type, period: undefined, dates: datesOf(type, zone), time: undefined, typedDays: '' });
    exercises.choosePeriod(undefined);
  }
  const { period } = exercises;
  // Until the years have come, the one that was chosen stays in the draft.
  const draft = { ...filled, collective, period: period ?? filled.period };
  // The dependencies name the parts of the draft, as `draft` itself is a new object on each render
  // and would run this every time. Collective and period are listed because they live outside
  // `filled`.
  useEffect(() => {
    if (isOwn) keep(draft);
  }, [isOwn, filled, collective, period]);

  const days = useDurationDays({ collective, type, dates, ...exercises });
  // The same value is shown and sent: the person's number if it has to be typed, otherwise the one
  // that was counted.
  const durationDays = days.isTyped ? typedDays : days.counted;
  // A number that was typed for former days doesn't come back for others.
  if (!days.isTyped && days.counted && typedDays) setFilled((last) => ({ ...last, typedDays: '' }));

  // The draft as it was when the button was pressed. It is a ref because `onEnd` may run many
  // renders later, when `draft` has moved on.
  const sent = useRef(draft);
  const request = useChange({
    success: t('modal_saved'),
    // Makes up for the `keep(null)` in `save` when sending fails; after a success the draft stays
    // dropped.
    onEnd(isSuccess) {
      // What was filled in meanwhile is a draft already.
      if (!isSuccess && !findKept()) keep(sent.current);
    },
  });
  const isLoading = leave.isLoading || exercises.isLoading || days.isLoading;
  // The order matters: the draft goes into `sent` before it is dropped and before the request
  // starts, so that `onEnd` has something to put back however soon it is called.
  const save = () => {
    const { startDate, endDate } = dates;
    sent.current = draft;
    // Sending changes none of the effect's dependencies, so the draft isn't stored again unless
    // the person goes on filling in the form.
    keep(null);
    request.send(
      AbsencesPermissionsActions.absencesPermissionsSaveRequest({
        ...{ collective, period, startDate, endDate, time, durationDays, reason, file },
        typeId: type?.id_ausencia,
      }),
      joinTexts(' ', type?.nombre_ausencia, parseFullDateReducedFormat(startDate)),
    );
  };

  // For leave taken by the hour a time picker appears and the end date is fixed; the start can
  // still be chosen unless the type fixes both.
  const isHours = takesHours(type);
  const { counts } = exercises;
  // The range field reports both ends at once. If the end equals the former one, the start is
  // taken as what changed: from 3 to 7 June, a new start on the 4th goes to `withStart`, a new end
  // on the 8th to `withEnd`. The keys made from the type's id mount the years and the number field
  // anew for another type, so that they start from their default values again.
  return (
    <ScreenView fullScreen>
      <KeyboardScrollView contentContainerStyle={{ paddingBottom: cardHeight }}>
        <Header title={title} />
        {(isOpen || leave.message) && (
          <TagGroup {...collectiveTags} title={collectiveTags.accessibilityLabel} style={styles.collectives} />
        )}
        {leave.message === 'offline' && <ConnectionErrorMessage setLoading={setIsWaiting} />}
        {leave.message && leave.message !== 'offline' && <ServiceErrorMessage />}
        {isOpen && (
          <View style={styles.fields}>
            <FullScreenTextSelector key={collective} {...typeSelector} />
            {exercises.hasFailed && <FieldError error={t('service_error_description')} />}
            {exercises.periods.length > 0 && (
              <TagGroup
                key={String(type?.id_ausencia)}
                title={t('absences_permissions_exercise')}
                tags={exercises.periods}
                defaultTagId={period}
                onPressTag={(chosen) => {
                  // A year doesn't go through `fill`, since the period lives in `useExercises`, so
                  // the form has to be marked as the person's own here.
                  setIsOwn(true);
                  exercises.choosePeriod(chosen ?? undefined);
                }}
              />
            )}
            {counts && (
              <Text style={styles.counts}>
                {`${writeCount(counts.disponibles, 'absences_permissions_enjoyed')}, ${writeCount(counts.pendientes, 'absences_permissions_remaining')}`}
              </Text>
            )}
            <DateRange
              title={`${t('absences_permissions_duration')}${isHours ? ` (${t('absences_permissions_time_format')})` : ''}`}
              from={dates.startDate}
              to={dates.endDate}
              isFromFixed={hasFixedDates(type)}
              isToFixed={hasFixedDates(type) || isHours}
              onChange={(from = null, to = null) =>
                fill({ dates: to === dates.endDate ? withStart(type, dates, from) : withEnd(dates, to) })
              }
            />
            {isHours && <TimePicker value={time} onChange={(chosen) => fill({ time: chosen })} icon={images.watch} />}
            {days.isTyped ? (
              <FloatingLabelInputCard
                key={`days of ${type?.id_ausencia}`}
                label={
                  days.isWanted || !typedDays
                    ? t('absences_permissions_selected_duration_input')
                    : describeDays(typedDays)
                }
                isNumeric
                defaultValue={typedDays}
                error={days.hasFailed && !typedDays ? t('service_error_description') : undefined}
                onChangeInput={(text) => fill({ typedDays: text })}
              />
            ) : (
              !!durationDays && (
                <StatusBox
                  label={describeDays(durationDays)}
                  color={colors.info}
                  textColor={colors.general_1}
                  icon={images.alert}
                  style={styles.days}
                />
              )
            )}
            <InputBox
              placeholder={t('absences_permissions_reason')}
              defaultValue={reason}
              onChangeInput={(text) => fill({ reason: text })}
            />
            <FileField value={file} onChange={(chosen) => fill({ file: chosen })} />
          </View>
        )}
      </KeyboardScrollView>
      {isOpen && (
        <BottomCard getHeight={setCardHeight}>
          {/* What the request needs may still be on its way. */}
          <FullButton title={t('save_button')} isActive={!isLoading && !request.isRunning} onPress={save} />
        </BottomCard>
      )}
      {(isLoading || request.isRunning || isWaiting) && <Loading />}
    </ScreenView>
  );
}
