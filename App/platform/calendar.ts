/*
 * Hands an event to the system's own calendar form, and loads the calendar package only when a
 * form is asked for.
 */
import { Platform } from 'react-native';

export interface CalendarEvent {
  title: string;
  startDate: Date;
  endDate: Date;
  location?: string;
}

/** Opens the phone's dialog for a new event, filled in. */
export async function openEventForm({ location, ...event }: CalendarEvent): Promise<void> {
  const { createEventInCalendarAsync, requestCalendarPermissionsAsync } = await import('expo-calendar/legacy');
  // On iOS the version is a text: "16.4" gives 16, so permission is asked for first. The answer
  // isn't looked at here.
  if (Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 17) await requestCalendarPermissionsAsync();
  await createEventInCalendarAsync({ ...event, ...(location && { location }) });
}
