import { t } from '../../core/i18n/Translator';
import { announce, isScreenReaderOn } from '../../platform/accessibility';

/** Tells the screen reader what a press chose or gave up; gives true when there is one. */
export async function announceChoice(selected: string, isSelected: boolean): Promise<boolean> {
  const isOn = await isScreenReaderOn().catch(() => false);
  if (isOn) announce(t(isSelected ? 'accessibility_option_selected' : 'accessibility_option_deselected', { selected }));
  return isOn;
}
