/*
 * Puts together the labels that controls give to a screen reader, from translated pieces. The two
 * selector labels share the helpers for the name and the chosen value, and differ in whether the
 * elements are counted between them.
 */
import { formFor } from '../../core/i18n/numbers';
import { t } from '../../core/i18n/Translator';

type Chosen = string | string[] | null;

/** What a button does, and to what, where others of its kind stand near. */
export const actionLabel = (action: string, subject?: string | null) => (subject ? `${action}: ${subject}` : action);

/**
 * The word "menu" is a marker with a text of its own, not a name to put into the sentence.
 */
export const getSelectorName = (placeholder: string) =>
  placeholder === 'menu' ? t('accessibility_bottom_menu') : t('accessibility_selector', { placeholder });

/**
 * Null, an empty text and an empty array all count as nothing chosen. Several values are joined by
 * commas: ['History', 'Art'] becomes "History,Art".
 */
export const getSelectedElement = (value?: Chosen) =>
  value?.length ? t('accessibility_selector_value', { value: String(value) }) : '';

export function selectorLabel(placeholder?: string, value?: Chosen, elements?: readonly unknown[] | null) {
  const count = elements
    ? t(formFor(elements.length, 'accessibility_list_elements'), { elements: elements.length })
    : t('accessibility_list_no_elements');
  const name = placeholder ? `${getSelectorName(placeholder)}. ` : '';
  return `${name}${count}. ${getSelectedElement(value)}`;
}

export const selectorLabelShort = (placeholder: string, value?: Chosen) =>
  `${getSelectorName(placeholder)}. ${getSelectedElement(value)}`;

export const checkBoxLabel = (label: string, checked: boolean) =>
  `${t('checkbox')},${t(checked ? 'checked' : 'unchecked')},${label} `;

export const getSwitchLabel = (label: string | undefined, on: boolean) =>
  `${t('switch')}.${label ? `${label}.` : ''} ${t(on ? 'checked' : 'unchecked')}`;
