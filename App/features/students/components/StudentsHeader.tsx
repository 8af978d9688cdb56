import { t } from '../../../core/i18n/Translator';
import { AcademicListHeader, type AcademicListHeaderProps } from '../../shared/academic/AcademicListHeader';

type StudentsHeaderProps = Pick<
  AcademicListHeaderProps,
  'choice' | 'searchText' | 'onSearch' | 'onSubmit' | 'onPressCloseButton'
>;

/** The periods and the search field over the groups and over the students found. */
export const StudentsHeader = (props: StudentsHeaderProps) => (
  <AcademicListHeader
    {...props}
    showSearchBar={!!props.choice.periods?.length}
    placeHolder={t('searchbar_students_placeholder')}
    testID="StudentsHeader"
  />
);
