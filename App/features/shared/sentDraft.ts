/** What was filled in, and the form that it was filled in on: several may be on their way. */
export interface FormDraft<Draft> {
  form: string;
  filled: Draft;
}

export interface DraftState<Draft> {
  /** What isn't on its way. Whoever opens a new form goes on with the last one. */
  drafts: readonly FormDraft<Draft>[];
  /** That of the request which runs: it is a draft again when it is refused. */
  sentDraft: FormDraft<Draft> | null;
}

export const NO_DRAFTS = { drafts: [], sentDraft: null };

/** Null when nothing is filled in, and as soon as it is sent: whoever opens a new form meanwhile finds it empty. */
export const changeDraft = <Draft>(
  { drafts }: Pick<DraftState<Draft>, 'drafts'>,
  { form, filled }: { form: string; filled: Draft | null },
) => {
  const others = drafts.filter((draft) => draft.form !== form);
  return { drafts: filled ? [...others, { form, filled }] : others };
};

/** For the request that sends a form. It may have waited for its turn. */
export const sendDraft = <Draft>(_state: DraftState<Draft>, { draft = null }: { draft?: FormDraft<Draft> | null }) => ({
  sentDraft: draft,
});

/** For its failure. The form may have been changed meanwhile, and others may have been begun. */
export const takeDraftBack = <Draft>({ drafts, sentDraft }: DraftState<Draft>) => ({
  drafts: sentDraft && !drafts.some(({ form }) => form === sentDraft.form) ? [sentDraft, ...drafts] : drafts,
});
