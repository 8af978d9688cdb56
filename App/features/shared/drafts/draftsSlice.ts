import { defineSlice } from '../../../core/store/defineSlice';

/** What is filled in and isn't saved, by the kind of its form. A feature adds kinds of its own, as its slices add state. */
export interface Drafts {
  /** The descriptions of files that couldn't be sent, each by what the file was for. */
  files: string;
}

export type DraftKind = keyof Drafts;

/** Several forms of a kind may be on their way. */
type DraftsState = { [K in DraftKind]?: readonly { form: string; filled: Drafts[K] }[] };

declare module '../../../core/store/StoreState' {
  interface StoreState {
    drafts: DraftsState;
  }
}

export const draftsSlice = defineSlice(
  'drafts',
  {},
  {
    /** Null when nothing is filled in, and while a new thing is being sent: whoever opens its form then finds it empty. */
    draftChanged: (kind: DraftKind, form: string, filled: Drafts[DraftKind] | null) => ({ kind, form, filled }),
  },
  {
    draftChanged(state, { kind, form, filled }) {
      const others = (state[kind] ?? []).filter((draft) => draft.form !== form);
      return { [kind]: filled === null ? others : [...others, { form, filled }] };
    },
  },
);

export default draftsSlice.Actions;
