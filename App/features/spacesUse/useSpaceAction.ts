import { useChange, useIsUnderway } from '../../ui/hooks/useChange';
import type { SelectAction } from './components/SpaceActions';
import SpacesUseActions, { SpacesUseTypes } from './spacesUseSlice';

/** Takes, releases or reserves a workplace, and tells the outcome on the screen in front. */
export function useSpaceAction(onSuccess?: () => void) {
  const { send } = useChange({ onSuccess });
  const selectAction: SelectAction = ({ codigo_espacio, nombre_espacio }, action) =>
    send(SpacesUseActions.selectSpaceRequest(codigo_espacio, action), nombre_espacio);
  return { selectAction, isRunning: useIsUnderway({ type: SpacesUseTypes.SELECT_SPACE_REQUEST }) };
}
