import { useRef } from 'react';
import type { ToggleSwitchHandle } from '../../ui/fields/ToggleSwitch';
import { useOnChange } from '../../ui/hooks/useOnChange';

/** Moves a switch along with a value that also changes without it. */
export function useSwitchAt(value: boolean) {
  const ref = useRef<ToggleSwitchHandle>(null);
  useOnChange(value, () => ref.current?.resetSwitch(value));
  return ref;
}
