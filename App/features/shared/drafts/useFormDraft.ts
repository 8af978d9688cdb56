import { useEffect, useRef, useState } from 'react';
import { currentState } from '../../../core/store/storeAccess';
import { useLatest } from '../../../ui/hooks/useLatest';
import type { DraftKind, Drafts } from './draftsSlice';
import { useDrafts } from './useDrafts';

let openedForms = 0;

/**
 * What a form begins with: the last draft for the same thing, or else what it is opened with. Forms are named by the order
 * in which they were opened, as one that is refused late may be older than the others.
 */
export function useFormDraft<K extends DraftKind, Opened extends Drafts[K] | undefined>(
  kind: K,
  opened: Opened,
  isOwn: (filled: Drafts[K]) => boolean = () => true,
) {
  const { find, keep } = useDrafts(kind);
  const [{ form, filled }] = useState((): { form: string; filled: Drafts[K] | Opened } => {
    const own = (currentState().drafts[kind] ?? [])
      .filter((draft) => isOwn(draft.filled))
      .sort((one, other) => Number(one.form) - Number(other.form));
    const last = own.at(-1);
    if (last) return last;
    openedForms += 1;
    return { form: String(openedForms), filled: opened };
  });
  return {
    filled,
    /** What is kept of this form by now. */
    findKept: () => find(form),
    keep: (draft: Drafts[K] | null) => keep(form, draft),
  };
}

interface RefusedDraftOptions<Draft> {
  filled: Draft;
  /** From the beginning, like what was refused before. */
  isKept: boolean;
  /** While a new thing is being sent, the next one begins empty. Another one, opened again, shows what is on its way. */
  isNew: boolean;
  keep: (filled: Draft | null) => void;
}

/** Keeps what was refused for the next form, together with what is corrected of it. */
export function useRefusedDraft<Draft extends object>(options: RefusedDraftOptions<Draft>) {
  const { filled, isNew } = options;
  const latest = useLatest(filled);
  const isKept = useRef(options.isKept);
  const keep = (draft: Draft | null) => {
    isKept.current = !!draft;
    options.keep(draft);
  };
  useEffect(() => {
    if (isKept.current) keep(filled);
  }, Object.values(filled));
  return {
    drop: () => keep(null),
    onSend: () => keep(isNew ? null : filled),
    onEnd(isSuccess: boolean) {
      if (isSuccess) keep(null);
      else if (isNew) keep(latest.current);
    },
  };
}
