import type { MenuData } from '../../../ui/buttons/MenuButton';
import { type CmsContact, isOnMap } from './CmsContact';
import { ContactCard } from './ContactCard';
import { useOpenDetail } from './useOpenDetail';

/** A place of a directory, which opens its own details. */
export function PlaceCard({ data, menuData }: { data: CmsContact; menuData?: MenuData }) {
  const openDetail = useOpenDetail();
  const { entity, nid: id } = data;
  return (
    <ContactCard
      data={data}
      mapData={isOnMap(data) ? { data } : undefined}
      menuData={menuData}
      onPress={entity ? () => openDetail({ entity, id }) : undefined}
      showArrowIcon={!!entity}
      addToContacts={false}
    />
  );
}
