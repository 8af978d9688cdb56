/** What was filled in, and the form that it was filled in on: several may be on their way. */
export interface FormDraft<Draft> {
  form: string;
  filled: Draft;
}

export interface FormDrafts<Draft> {
  /** What isn't saved. */
  drafts: readonly FormDraft<Draft>[];
}

/** Null when nothing is filled in, and while a new thing is being sent: whoever opens its form then finds it empty. */
export const changeDraft = <Draft>(
  { drafts }: FormDrafts<Draft>,
  { form, filled }: { form: string; filled: Draft | null },
) => {
  const others = drafts.filter((draft) => draft.form !== form);
  return { drafts: filled ? [...others, { form, filled }] : others };
};
