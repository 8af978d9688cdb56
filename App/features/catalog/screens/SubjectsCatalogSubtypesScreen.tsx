/*
 * Lists the subtypes of one study level and leads on to the study plans of the one pressed. The
 * level arrives as a parameter, serves as the question of the paged request, and goes on together
 * with the chosen subtype, because the next screen needs both to find its plans.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useParameters } from '../../../ui/hooks/useParameters';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import SubjectsCatalogActions, { optionsKey } from '../catalogSlice';
import { OptionsList } from '../components/OptionsList';
import { isDegree } from '../SubjectsCatalogApi';
import { useNarrowing } from '../useNarrowing';

/** The branches of knowledge of the degrees, or what kinds of studies another level has. */
export function SubjectsCatalogSubtypesScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { type, webview } = useParameters<'CATALOG_SUBTYPES'>();
  const { subtypes, loadingSubtypes, isSubtypesServiceError, subtypesHasMorePages } = useSlice(
    'catalog',
    'subtypes',
    'loadingSubtypes',
    'isSubtypesServiceError',
    'subtypesHasMorePages',
  );
  // Only the level has been chosen by now, so neither subtype nor plan is named.
  useNarrowing({ studyLevel: type });
  // The subtypes of several levels can lie side by side in the slice, so optionsKey picks those of
  // this level, while the flags for loading, error and more pages are shared by all levels.
  const pages = usePagedRequest(type, (level, page) => dispatch(SubjectsCatalogActions.subtypesRequest(level, page)), {
    newPage: subtypes[optionsKey(type)],
    loading: loadingSubtypes,
    isServiceError: isSubtypesServiceError,
    hasMorePages: subtypesHasMorePages,
  });
  return (
    <OptionsList
      title={t(isDegree(type) ? 'subjects_catalog_subtype_grade_title' : 'subjects_catalog_subtype_postgrade_title')}
      pages={pages}
      onPress={(subtype) => navigation.navigate(ScreenCodes.academic.catalog.studyPlans, { type, subtype, webview })}
    />
  );
}
