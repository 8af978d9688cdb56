/*
 * Lists the study plans for a level and a subtype, and opens the subjects of the one that is
 * pressed. Pages are requested through the slice, which keeps them under a key made of both
 * choices, and usePagedRequest is given the matching entry.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useParameters } from '../../../ui/hooks/useParameters';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import SubjectsCatalogActions, { optionsKey } from '../catalogSlice';
import { OptionsList } from '../components/OptionsList';
import type { CatalogOption } from '../SubjectsCatalogApi';
import { useNarrowing } from '../useNarrowing';

/** The study plans of a branch of knowledge, or of another kind of studies. */
export function SubjectsCatalogPlansScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { type, subtype, search, webview } = useParameters<'CATALOG_PLANS'>();
  const { filters, studyPlans, loadingStudyPlans, isPlansServiceError, studyPlansHasMorePages } = useSlice(
    'catalog',
    'filters',
    'studyPlans',
    'loadingStudyPlans',
    'isPlansServiceError',
    'studyPlansHasMorePages',
  );
  // The plan is left out, as it is chosen on this screen and not before it.
  useNarrowing({ studyLevel: type, subtype });
  // The key has to be built from the same two values as the request, or the pages would be looked
  // for under another entry. The filter screen reads its plans by the same kind of key.
  const pages = usePagedRequest(
    { type, subtype },
    (_question, page) => dispatch(SubjectsCatalogActions.studyPlansRequest(type, subtype, page)),
    {
      newPage: studyPlans[optionsKey(type, subtype)],
      loading: loadingStudyPlans,
      isServiceError: isPlansServiceError,
      hasMorePages: studyPlansHasMorePages,
    },
  );
  // The chosen plan stands after the spread so that it replaces any plan the stored filters still
  // hold.
  const openSubjects = (studyPlan: CatalogOption) =>
    navigation.navigate(ScreenCodes.academic.catalog.subjects, {
      filters: { ...filters, studyPlan },
      search,
      webview,
    });
  return <OptionsList title={t('subjects_catalog_studyplan_title')} pages={pages} onPress={openSubjects} />;
}
