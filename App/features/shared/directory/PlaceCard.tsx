import { type CmsContact, isOnMap } from './CmsContact';
import { ContactCard } from './ContactCard';
import { useOpenDetail } from './useOpenDetail';

/** A place of a directory, which opens its own details. */
export function PlaceCard({ data }: { data: CmsContact }) {
  const openDetail = useOpenDetail();
  const { entity, nid: id, menus, count } = data;
  return (
    <ContactCard
      data={data}
      mapData={isOnMap(data) ? { data } : undefined}
      menuData={menus && { menus, count }}
      onPress={entity ? () => openDetail({ entity, id }) : undefined}
      showArrowIcon={!!entity}
      addToContacts={false}
    />
  );
}
