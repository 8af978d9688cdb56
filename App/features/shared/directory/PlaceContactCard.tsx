import { parseMapData } from './CmsContact';
import { ContactCard, type ContactCardProps } from './ContactCard';
import { useOpenDetail } from './useOpenDetail';

/** A contact that belongs to a place, and opens it. */
export function PlaceContactCard(card: ContactCardProps) {
  const openDetail = useOpenDetail();
  const place = parseMapData(card.data);
  return <ContactCard {...card} mapData={place} onPress={place && (() => openDetail(place))} showArrowIcon={!!place} />;
}
