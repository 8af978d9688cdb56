import type { StyleProp, ViewStyle } from 'react-native';
import { currencyFormat } from '../../../core/i18n/currencyFormat';
import { t } from '../../../core/i18n/Translator';
import { FullButton } from '../../../ui/buttons/FullButton';
import { openOutside } from '../../../ui/openOutside';
import { type CmsEvent, hasAmount } from './CmsEvent';
import { joinTexts } from './eventDates';

interface RegistrationButtonProps extends Pick<CmsEvent, 'link' | 'price'> {
  style?: StyleProp<ViewStyle>;
}

/** Opens the event's registration page, if it has one. */
export function RegistrationButton({ link, price, style }: RegistrationButtonProps) {
  if (!link) return null;
  return (
    <FullButton
      title={joinTexts(' - ', t('event_detail_subscribe'), hasAmount(price) ? currencyFormat(price) : undefined)}
      onPress={() => openOutside(link)}
      style={style}
    />
  );
}
