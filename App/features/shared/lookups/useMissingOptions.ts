import { t } from '../../../core/i18n/Translator';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { showToast } from '../../../ui/messages/showToast';

/**
 * Tells when the options of chips can't be had: unlike a selector, chips that aren't there say nothing themselves.
 * Returns whether they are still awaited.
 */
export function useMissingOptions(options: readonly unknown[] | null, loading: boolean): boolean {
  const isWaiting = !options && loading;
  useOnChange(isWaiting, () => {
    if (!isWaiting && !options) showToast({ type: 'error', text2: t('service_error_description') });
  });
  return isWaiting;
}
