import { useEffect, useRef, useState } from 'react';
import type { Action } from '../../core/store/action';
import { useAppDispatch } from '../../core/store/hooks';
import { useLatest } from '../../ui/hooks/useLatest';
import type { FormDraft } from './formDrafts';

let openedForms = 0;

/**
 * What a form begins with: the last draft for the same thing, or else what it is opened with. Forms are named by the order
 * in which they were opened, as one that is refused late may be older than the others.
 */
export function useFormDraft<Draft, Opened extends Draft | undefined>(
  drafts: readonly FormDraft<Draft>[],
  opened: Opened,
  isOwn: (filled: Draft) => boolean = () => true,
): { form: string; filled: Draft | Opened } {
  const [begun] = useState(() => {
    const own = drafts
      .filter(({ filled }) => isOwn(filled))
      .sort((one, other) => Number(one.form) - Number(other.form));
    const last = own.at(-1);
    if (last) return last;
    openedForms += 1;
    return { form: String(openedForms), filled: opened };
  });
  return begun;
}

interface RefusedDraftOptions<Draft> {
  filled: Draft;
  /** From the beginning, like what was refused before. */
  isKept: boolean;
  /** While a new thing is being sent, the next one begins empty. Another one, opened again, shows what is on its way. */
  isNew: boolean;
  toAction: (filled: Draft | null) => Action;
}

/** Keeps what was refused for the next form, together with what is corrected of it. */
export function useRefusedDraft<Draft extends object>(options: RefusedDraftOptions<Draft>) {
  const { filled, isNew, toAction } = options;
  const dispatch = useAppDispatch();
  const latest = useLatest(filled);
  const isKept = useRef(options.isKept);
  const keep = (draft: Draft | null) => {
    isKept.current = !!draft;
    dispatch(toAction(draft));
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
