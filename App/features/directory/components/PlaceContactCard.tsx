import { parseMapData } from '../../shared/directory/CmsContact';
import { ContactCard, type ContactCardProps } from '../../shared/directory/ContactCard';
import { useOpenDetail } from '../../shared/directory/useOpenDetail';

/** A contact that belongs to a place, and opens it. */
export function PlaceContactCard(card: ContactCardProps) {
  const openDetail = useOpenDetail();
  const place = parseMapData(card.data);
  return <ContactCard {...card} mapData={place} onPress={place && (() => openDetail(place))} showArrowIcon={!!place} />;
}
