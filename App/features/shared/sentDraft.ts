export interface DraftState<Draft> {
  /** What was filled in and not sent: it is there when the form is opened again. */
  draft: Draft | null;
  /** What was sent last: it is the draft again when it is refused. */
  sentDraft: Draft | null;
}

export const NO_DRAFT = { draft: null, sentDraft: null };

/** For the request that sends a form: whoever opens a new one meanwhile finds it empty. */
export const sendDraft = <Draft>({ draft }: DraftState<Draft>) => ({ draft: null, sentDraft: draft });

/** For its failure. Another form may have been begun meanwhile. */
export const takeDraftBack = <Draft>({ draft, sentDraft }: DraftState<Draft>) => ({ draft: draft ?? sentDraft });
