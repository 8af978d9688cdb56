/*
 * Defines the two tabs of the events screen; the names are translated when the function is called,
 * not on import.
 */
import { t } from '../../core/i18n/Translator';

export const EventsTags = { next: 'next', defeated: 'defeated' } as const;

export type EventsTag = keyof typeof EventsTags;

const getEventsTabs = (): { id: EventsTag; name: string }[] => [
  { id: EventsTags.next, name: t('events_next_tag') },
  { id: EventsTags.defeated, name: t('events_defeated_tag') },
];

export default getEventsTabs;
