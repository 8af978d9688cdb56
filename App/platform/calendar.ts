import { Platform } from 'react-native';

/** Start and end are UTC texts such as "2024-03-05T08:30:00.000Z". */
export interface CalendarEvent {
  title: string;
  start: string;
  end?: string;
  location?: string;
}

const HOUR = 3_600_000;

/** Opens the phone's dialog for a new event, filled in. */
export async function openEventForm({ title, start, end, location }: CalendarEvent): Promise<void> {
  const { createEventInCalendarAsync, requestCalendarPermissionsAsync } = await import('expo-calendar/legacy');
  if (Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 17) await requestCalendarPermissionsAsync();
  const startDate = new Date(start);
  const endDate = end ? new Date(end) : new Date(startDate.getTime() + HOUR);
  await createEventInCalendarAsync({ title, startDate, endDate, ...(location && { location }) });
}
