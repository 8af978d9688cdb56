/*
 * Draws an icon without a label that hands a person's details to addToContacts when pressed.
 * Details that are absent go along as null or undefined.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { addToContacts } from '../../core/addToContacts';
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { Button } from './Button';

export interface AddToContactsButtonProps {
  /**
   * Also part of the spoken text, so that in a list of people each button can be told apart.
   */
  name: string;
  email?: string | null;
  phone?: string | null;
  place?: string | null;
  work?: string | null;
  style?: StyleProp<ViewStyle>;
}

export function AddToContactsButton({ name, email, phone, place, work, style }: AddToContactsButtonProps) {
  const { images } = useTheme().theme;
  return (
    <Button
      icon={images.add_user}
      accessibityText={`${t('tutored_students_add')} ${name}`}
      onPress={() => addToContacts(name, email, phone, place, work)}
      style={style}
    />
  );
}
