/*
 * Lets the user choose centre, kind of studies, plan and range in a form that reaches the stored
 * filters only when it is applied. The plans depend on the first two choices, so changing either
 * clears the plan and asks for the plans that fit. The store keeps two separate bounds and the
 * form one range; `toForm` and `apply` convert between them. Plans arrive through the store
 * together with the question they answer, by which the screen recognises its own.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { useRef } from 'react';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { FullScreenTextSelector, type FullScreenTextSelectorHandle } from '../../../ui/fields/FullScreenTextSelector';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { showToast } from '../../../ui/messages/showToast';
import type { StudyPlan } from '../../shared/academic/AcademicApi';
import { FilterScreen } from '../../shared/filters/FilterScreen';
import { useLookup } from '../../shared/lookups/useLookup';
import { useMenuEntry } from '../../shared/menuEntry';
import { OccupancySlider } from '../components/OccupancySlider';
import GroupOccupancyActions, {
  type GroupOccupancyFilters,
  lookups,
  type StudyPlansQuestion,
} from '../groupOccupancySlice';

type Choices = Omit<GroupOccupancyFilters, 'minOccupancy' | 'maxOccupancy'>;

interface Form extends Choices {
  /** Absent when every group is in it. */
  range?: { start: number; stop: number };
}

/**
 * When just one bound is stored the other is filled in: { minOccupancy: 90 } becomes a range from
 * 90 to 100.
 */
const toForm = ({ minOccupancy, maxOccupancy, ...choices }: GroupOccupancyFilters): Form =>
  minOccupancy === undefined && maxOccupancy === undefined
    ? choices
    : { ...choices, range: { start: minOccupancy ?? 0, stop: maxOccupancy ?? 100 } };

/**
 * Both keys are there even when undefined, as in the question the slice stores, so that the deep
 * comparison of the two can match.
 */
const plansOf = ({ university, subtype }: Choices): StudyPlansQuestion => ({
  university: university?.codigo_centro,
  subtype: subtype?.codigo_subtipoestudio,
});

export function GroupOccupancyFilterScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const plans = useRef<FullScreenTextSelectorHandle<StudyPlan>>(null);
  const {
    filters: stored,
    search,
    studyPlans,
    studyPlansQuestion,
    loadingStudyPlans,
    studyPlansHasMorePages,
  } = useSlice(
    'groupOccupancy',
    'filters',
    'search',
    'studyPlans',
    'studyPlansQuestion',
    'loadingStudyPlans',
    'studyPlansHasMorePages',
  );
  const universities = useLookup(
    'groupOccupancy',
    lookups.fields.universities,
    GroupOccupancyActions.groupOccupancyUniversitiesRequest,
  );
  const subtypes = useLookup(
    'groupOccupancy',
    lookups.fields.subtypes,
    GroupOccupancyActions.groupOccupancySubtypesRequest,
  );
  /** The plans were asked for because of another choice. */
  const isNarrowed = useRef(false);
  // Only the end of loading tells the outcome. The request has emptied `studyPlans`, so if there
  // are still none by then, it brought nothing.
  useOnChange(loadingStudyPlans, (isLoading) => {
    if (isLoading) return;
    // When the selector has asked for them, it tells itself.
    if (isNarrowed.current && !studyPlans) showToast({ type: 'error', text2: t('service_error_description') });
    // Reset after success and failure alike, so that a later page which the selector asks for
    // doesn't raise the toast.
    isNarrowed.current = false;
  });
  const apply = (form: Form | null) => {
    const { range, ...choices } = form ?? {};
    // The order matters: setting the filters replaces the stored range, and the percent action
    // then adds the bounds to the new choices. Without a form, an empty object is dispatched,
    // which the slice stores as null.
    dispatch(GroupOccupancyActions.setGroupOccupancyFilters(choices));
    dispatch(GroupOccupancyActions.setOccupancyPercent(range?.stop || 100, range?.start ?? 0));
  };

  return (
    <FilterScreen<Form>
      filters={stored && toForm(stored)}
      onApply={apply}
      openResults={() => navigation.navigate(ScreenCodes.academic.groupOccupancy.detail, { webview })}
      search={search}
      onSearch={(text) => dispatch(GroupOccupancyActions.setGroupOccupancySearch(text))}
      searchPlaceholder={t('filter_screen_subject_placeholder')}
      loading={loadingStudyPlans}
    >
      {({ filters, change, choice }) => {
        const askPlans = (choices: Choices, page: number) =>
          GroupOccupancyActions.groupOccupancyStudyPlansRequest(plansOf(choices), page);
        /** Another centre or kind of studies has other plans. */
        const narrow = (choices: Choices) => {
          // The plan chosen before may not exist under the new choice, so both change together.
          change({ ...choices, studyPlan: null });
          plans.current?.resetPagination();
          isNarrowed.current = true;
          // `filters` is still the form from before this change, so the new choice is laid over
          // it; otherwise the plans of the old one would be asked for.
          dispatch(askPlans({ ...filters, ...choices }, 0));
        };
        // Plans in the store may answer other choices, such as those of an earlier visit. The
        // selector then gets null instead of options that don't fit.
        const isOwn = isEqual(studyPlansQuestion, plansOf(filters));
        return (
          <>
            <FullScreenTextSelector
              {...choice('university', t('filter_screen_center_placeholder'))}
              {...universities}
              itemKey={({ codigo_centro }) => codigo_centro}
              onChange={(university) => narrow({ university: university ?? undefined })}
            />
            <FullScreenTextSelector
              {...choice('subtype', t('filter_screen_subtype_placeholder'))}
              {...subtypes}
              itemKey={({ codigo_subtipoestudio }) => codigo_subtipoestudio}
              onChange={(subtype) => narrow({ subtype: subtype ?? undefined })}
            />
            <FullScreenTextSelector
              ref={plans}
              {...choice('studyPlan', t('filter_screen_study_plan_placeholder'))}
              options={isOwn ? studyPlans : null}
              loading={loadingStudyPlans}
              hasMorePages={studyPlansHasMorePages}
              getNewPage={(_search, page) => dispatch(askPlans(filters, page))}
            />
            <OccupancySlider
              start={filters.range?.start}
              stop={filters.range?.stop || undefined}
              onChange={(start, stop) => change({ range: start === 0 && stop % 100 === 0 ? null : { start, stop } })}
            />
          </>
        );
      }}
    </FilterScreen>
  );
}
