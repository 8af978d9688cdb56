/*
 * Shows a place as a contact card that can be pressed when its record names an entity, with the
 * menus that may be found for it later.
 */
import { useAddition } from '../additions/useAddition';
import { type CmsContact, isOnMap } from './CmsContact';
import { ContactCard } from './ContactCard';
import { countMenus } from './menus';
import { useOpenDetail } from './useOpenDetail';

/** A place of a directory, which opens its own details. */
export function PlaceCard({ data }: { data: CmsContact }) {
  const openDetail = useOpenDetail();
  const { entity, nid: id } = data;
  // Undefined keeps the card waiting; null, which findMenus gives for an empty list, ends that
  // wait without menus.
  const menus = useAddition('menus', id);
  return (
    <ContactCard
      data={data}
      mapData={isOnMap(data) ? { data } : undefined}
      menuData={menus && { menus, count: countMenus(menus) }}
      isMenuAwaited={menus === undefined}
      onPress={entity ? () => openDetail({ entity, id }) : undefined}
      showArrowIcon={!!entity}
      addToContacts={false}
    />
  );
}
