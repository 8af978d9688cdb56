import { useId, useState } from 'react';
import type { FormDraft } from './sentDraft';

/** What a form begins with: the last draft for the same thing, or else what it is opened with. */
export function useFormDraft<Draft, Opened extends Draft | undefined>(
  drafts: readonly FormDraft<Draft>[],
  opened: Opened,
  isOwn: (filled: Draft) => boolean = () => true,
): { form: string; filled: Draft | Opened } {
  const id = useId();
  const [begun] = useState(() => drafts.filter(({ filled }) => isOwn(filled)).at(-1) ?? { form: id, filled: opened });
  return begun;
}
