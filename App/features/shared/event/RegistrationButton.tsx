/*
 * Draws a button that leads out of the app to register, with the price in its label.
 */
import { currencyFormat } from '../../../core/i18n/currencyFormat';
import { t } from '../../../core/i18n/Translator';
import { FullButton } from '../../../ui/buttons/FullButton';
import { openOutside } from '../../../ui/openOutside';
import { type CmsEvent, hasAmount } from './CmsEvent';
import { joinTexts } from './eventDates';

/** Opens the event's registration page, if it has one. */
export function RegistrationButton({ link, price }: Pick<CmsEvent, 'link' | 'price'>) {
  if (!link) return null;
  // A price of 12 is added after " - "; for 0 or null `joinTexts` drops the undefined part
  // together with its separator.
  return (
    <FullButton
      title={joinTexts(' - ', t('event_detail_subscribe'), hasAmount(price) ? currencyFormat(price) : undefined)}
      onPress={() => openOutside(link)}
    />
  );
}
