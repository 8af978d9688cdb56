/*
 * Words the message for a search without results, or for one that has no term yet, and leaves the
 * drawing to `ErrorMessage`.
 */
import { t } from '../../core/i18n/Translator';
import { ErrorMessage, type ErrorMessageProps } from './ErrorMessage';

export interface SearchErrorMessageProps extends Pick<ErrorMessageProps, 'showIcon' | 'style'> {
  search?: string | null;
}

export function SearchErrorMessage({ search, ...props }: SearchErrorMessageProps) {
  // Null, undefined and an empty string alike count as no term.
  if (!search) return <ErrorMessage {...props} title={t('directory_search_empty')} />;
  return (
    <ErrorMessage
      {...props}
      title={`${t('directory_search_wrong')} "${search}"`}
      description={t('directory_search_wrong_help')}
    />
  );
}
