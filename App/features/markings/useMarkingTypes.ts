import { useStore } from 'react-redux';
import { useAppDispatch, useSlice } from '../../core/store/hooks';
import type { StoreState } from '../../core/store/StoreState';
import { useOnlineFocus } from '../shared/useOnlineFocus';
import type { Marking, MarkingType } from './MarkingsApi';
import MarkingsActions from './markingsSlice';

/** The back end writes a code as a number or as a text. */
export const findType = (types: readonly MarkingType[] | null, code: Marking['codigo_tipo_marcaje']) =>
  types?.find(({ codigo_tipo_marcaje }) => String(codigo_tipo_marcaje) === String(code));

/** The types of markings, asked for whenever the screen is shown. One request serves all that want them. */
export function useMarkingTypes() {
  const dispatch = useAppDispatch();
  const store = useStore<StoreState>();
  const load = () => {
    if (!store.getState().markings.loadingTypes) dispatch(MarkingsActions.markingTypesRequest());
  };
  useOnlineFocus(load);
  return { ...useSlice('markings', 'markingTypes', 'loadingTypes'), load };
}
