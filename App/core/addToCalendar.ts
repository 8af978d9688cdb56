import { openEventForm } from '../platform/calendar';

const HOUR = 3_600_000;

/** Start and end are UTC texts; an event without an end takes an hour. */
export function addToCalendar(title: string, start: string, end?: string | null, location?: string | null): void {
  const startDate = new Date(start);
  const endDate = end ? new Date(end) : new Date(startDate.getTime() + HOUR);
  openEventForm({ title, startDate, endDate, location: location || undefined }).catch(console.log);
}
