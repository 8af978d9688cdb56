import { useNavigation } from '@react-navigation/native';
import { ScreenCodes } from '../../../core/screenCodes';
import type { MapItem } from '../additions/places';
import { useMenuEntry } from '../menuEntry';

/** Opens the screen of a published place, under the header of the list that it was pressed in. */
export function useOpenDetail(): (place: MapItem) => void {
  const navigation = useNavigation();
  const webview = useMenuEntry();
  return ({ entity, id: nid }) => navigation.navigate(ScreenCodes.services.cmsDetail, { entity, nid, webview });
}
