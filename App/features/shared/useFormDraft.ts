import { useEffect, useId, useRef, useState } from 'react';
import type { Action } from '../../core/store/action';
import { useAppDispatch } from '../../core/store/hooks';
import { useLatest } from '../../ui/hooks/useLatest';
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

/** Keeps what was refused for the next form, together with what is corrected of it. */
export function useRefusedDraft<Draft extends object>(
  wasRefused: boolean,
  filled: Draft,
  toAction: (filled: Draft | null) => Action,
) {
  const dispatch = useAppDispatch();
  const latest = useLatest(filled);
  const isRefused = useRef(wasRefused);
  const keep = (draft: Draft | null) => {
    isRefused.current = !!draft;
    dispatch(toAction(draft));
  };
  useEffect(() => {
    if (isRefused.current) keep(filled);
  }, Object.values(filled));
  return { onSend: () => keep(null), onFailure: () => keep(latest.current) };
}
