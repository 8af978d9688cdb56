import type { IconComponent } from '../../core/theme/icon';

/** Null where a chip stands for all, or for none. */
export type TagKey = string | number | null;

/** A chip. */
export interface TagItem<Key extends TagKey = TagKey> {
  tid: Key;
  name: string;
  /** What a screen reader says, where the name is too short to be understood. */
  label?: string;
  icon?: IconComponent;
  /** Key and text in the academic-period mode. */
  periodo_academico?: Key;
  disabled?: boolean;
}

export interface SelectionRules {
  allowMultipleSelection?: boolean;
  allowDeselectAll?: boolean;
}

/** The active keys after a press, in the order of the presses; nothing when the rules refuse it. */
export function pressTag<Key extends TagKey>(
  active: readonly Key[],
  key: Key,
  { allowMultipleSelection = true, allowDeselectAll = true }: SelectionRules,
): Key[] | undefined {
  const others = active.filter((other) => other !== key);
  if (others.length < active.length) return others.length || allowDeselectAll ? others : undefined;
  return allowMultipleSelection ? [...active, key] : [key];
}
