/*
 * Leads through four dependent choices: academic course, subject, activity and group. The choices
 * live with the owner in one `Teaching` value, and the options live in the booking slice. Picking
 * one step reports the new value without the steps after it and requests the options of the next
 * step. The three `...Of` functions decide whether a step's options can be requested, and that one
 * answer also enables the step and serves to ask again.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Action } from '../../../core/store/action';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { RetryButton } from '../../../ui/buttons/RetryButton';
import { TagGroup } from '../../../ui/chips/TagGroup';
import { FieldError } from '../../../ui/fields/FieldError';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import type { StoredList } from '../../shared/lists/storedList';
import { useMenuEntry } from '../../shared/menuEntry';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import BookingActions, { type Teaching } from '../bookingSlice';

interface StepProps<Option extends object> {
  label: string;
  /**
   * Comes from the store, which has one list per step and not one per choice. Its contents are
   * thus replaced when an earlier choice changes.
   */
  list: StoredList<Option>;
  itemName: (option: Option) => string | null | undefined;
  itemKey: (option: Option) => unknown;
  value?: Option | null;
  /** Asks for the options; absent until the step before is done. */
  request?: Action;
  /**
   * Receives null when the choice is cleared, which the `...Of` functions treat like a choice not
   * yet made.
   */
  onChange: (option: Option | null) => void;
}

/**
 * Generic over the option type, so `itemKey`, `itemName` and `onChange` agree with the list. They
 * reach the selector untouched through the rest props.
 */
function Step<Option extends object>({ label, list, request, ...selector }: StepProps<Option>) {
  const dispatch = useAppDispatch();
  const screenName = useMenuEntry()?.title ?? undefined;
  return (
    <FullScreenTextSelector
      {...selector}
      defaultValue={label}
      screenName={screenName}
      options={list.newPage}
      loading={list.loading}
      // They were asked for with the choice before. What couldn't be had then is asked for again.
      getNewPage={() => {
        // A list that has come, even an empty one, counts as an answer and isn't asked for again.
        // A request under way isn't doubled either.
        if (request && !list.newPage && !list.loading) dispatch(request);
      }}
      disabled={!request}
    />
  );
}

/**
 * Builds an action without dispatching it, so it may be called on each render. Undefined means
 * that the step isn't reachable yet.
 */
const subjectsOf = ({ course }: Teaching) => (course ? BookingActions.bookingSubjectsRequest(course) : undefined);
const activitiesOf = ({ course, subject }: Teaching) =>
  course && subject ? BookingActions.bookingActivitiesRequest(course, subject.codigo_asignatura) : undefined;
/**
 * Needs all three earlier choices, and an activity without a code counts as none. With a course
 * and a subject alone, `activitiesOf` gives a request and this gives undefined, so the group step
 * stays disabled.
 */
const groupsOf = ({ course, subject, activity }: Teaching) =>
  course && subject && activity?.codigo_actividad
    ? BookingActions.bookingGroupsRequest(course, subject.codigo_asignatura, activity.codigo_actividad)
    : undefined;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    fields: { gap: dimensions.margin_s },
    text: { ...fonts.regular, color: colors.general_1 },
  });

interface TeachingActivityProps {
  value: Teaching;
  /**
   * Gets the whole value and not a change to it, so what is left out is thereby cleared.
   */
  onChange: (value: Teaching) => void;
}

/** Asks a teacher what the room is for, from the academic period down to the group. */
export function TeachingActivity({ value, onChange }: TeachingActivityProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { academicCourses, subjects, activities, groups } = useSlice(
    'booking',
    'academicCourses',
    'subjects',
    'activities',
    'groups',
  );
  // Shared by the first load and the retry button, so both ask in the same way.
  const requestCourses = () => dispatch(BookingActions.bookingAcademicCourseRequest());
  useOnlineFocus(() => {
    // Courses already in the store are kept when the screen gains focus again.
    if (!academicCourses.newPage) requestCourses();
  });
  // Runs once on mount, since later choices send their own requests through `choose`. An empty
  // value sends nothing; one with a course and a subject sends two requests, for the subjects and
  // for the activities.
  useEffect(() => {
    // What a refused request had chosen is there at once, but the options may be those of another choice by now.
    for (const toRequest of [subjectsOf, activitiesOf, groupsOf]) {
      const request = toRequest(value);
      if (request) dispatch(request);
    }
  }, []);
  // Callers build `next` from the steps up to the one chosen. Picking another subject passes `{
  // course, subject }`, so the old activity and group disappear with it. The group is the last
  // step and has no request, hence the default that returns undefined.
  const choose = (next: Teaching, toRequest: (choice: Teaching) => Action | undefined = () => undefined) => {
    onChange(next);
    // Built from `next`, because `value` still holds the choice of the current render. Clearing a
    // subject gives no request here, so nothing is dispatched.
    const request = toRequest(next);
    if (request) dispatch(request);
  };
  // Each choice is part of the following step's key, so changing it mounts that selector afresh.
  // The course tags are copied before `reverse`, which works in place and would otherwise reorder
  // the array held in the store.
  const { course, subject, activity, group } = value;
  return (
    <View style={styles.fields}>
      <Text style={styles.text}>{t('booking_spaces_which_activity')}</Text>
      {academicCourses.isServiceError && (
        <>
          <FieldError error={t('service_error_description')} />
          <RetryButton onPress={requestCourses} />
        </>
      )}
      <TagGroup
        title={`* ${t('academic_period')}`}
        accessibilityLabel={t('academic_period')}
        tags={[...(academicCourses.newPage ?? [])].reverse()}
        defaultTagId={course}
        onPressTag={(chosen) => choose({ course: chosen }, subjectsOf)}
        allowDeselectAll
        disableFullWidth
      />
      <Step
        key={`subjects of ${course}`}
        label={t('subject_tag')}
        list={subjects}
        itemKey={({ codigo_asignatura }) => codigo_asignatura}
        itemName={({ nombre_asignatura, ass_nomid }) => nombre_asignatura || ass_nomid}
        value={subject}
        request={subjectsOf(value)}
        onChange={(chosen) => choose({ course, subject: chosen }, activitiesOf)}
      />
      <Step
        key={`activities of ${subject?.codigo_asignatura}`}
        label={t('activity')}
        list={activities}
        itemKey={({ codigo_actividad }) => codigo_actividad}
        itemName={({ nombre_actividad }) => nombre_actividad}
        value={activity}
        request={activitiesOf(value)}
        onChange={(chosen) => choose({ course, subject, activity: chosen }, groupsOf)}
      />
      <Step
        key={`groups of ${activity?.codigo_actividad}`}
        label={t('group_subjects_tag').trim()}
        list={groups}
        itemKey={({ codigo_grupo }) => codigo_grupo}
        itemName={({ nombre_grupo }) => nombre_grupo}
        value={group}
        request={groupsOf(value)}
        onChange={(chosen) => choose({ ...value, group: chosen })}
      />
    </View>
  );
}
