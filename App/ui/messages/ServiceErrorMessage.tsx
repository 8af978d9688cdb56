/*
 * Fills an `ErrorMessage` with the texts and the clock icon of a failed service; a caller may
 * replace the description.
 */
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { ErrorMessage, type ErrorMessageProps } from './ErrorMessage';

/** Takes the place of an `ErrorMessage` when the service failed. */
export function ServiceErrorMessage({
  description,
  showIcon,
  style,
}: Pick<ErrorMessageProps, 'description' | 'showIcon' | 'style'>) {
  // An empty description gives way to the general one too, because of `||`.
  return (
    <ErrorMessage
      title={t('error_message')}
      description={description || t('service_error_description')}
      icon={useTheme().theme.images.clock}
      showIcon={showIcon}
      style={style}
    />
  );
}
