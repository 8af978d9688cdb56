import { useAppDispatch } from '../../../core/store/hooks';
import { currentState } from '../../../core/store/storeAccess';
import DraftsActions, { type DraftKind, type Drafts } from './draftsSlice';

/** The drafts of forms that are named by what they are for. */
export function useDrafts<K extends DraftKind>(kind: K) {
  const dispatch = useAppDispatch();
  return {
    find: (form: string): Drafts[K] | undefined =>
      currentState().drafts[kind]?.find((draft) => draft.form === form)?.filled,
    keep: (form: string, filled: Drafts[K] | null) => dispatch(DraftsActions.draftChanged(kind, form, filled)),
  };
}
