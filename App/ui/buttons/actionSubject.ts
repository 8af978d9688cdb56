import { createContext, use } from 'react';
import { actionLabel } from '../texts/accessibilityTexts';

/** What the buttons within act on: screen readers add it to what each does, as others of their kind stand near. */
export const ActionSubject = createContext<string | null | undefined>(undefined);

/** Undefined where no subject is known. */
export function useActionLabel(action?: string): string | undefined {
  const subject = use(ActionSubject);
  return subject && action ? actionLabel(action, subject) : undefined;
}
