import type { CalendarEvent } from './calendar';
import { cardText } from './cardText.web';
import { handOver } from './handOver.web';

const toTime = (date: Date) => date.toISOString().replace(/\.\d+|[-:]/g, '');

/** A browser has no such dialog: the event goes out as a calendar file, which the person's calendar opens. */
export async function openEventForm({ title, startDate, endDate, location }: CalendarEvent): Promise<void> {
  const text = cardText([
    ['BEGIN', 'VCALENDAR'],
    ['VERSION', '2.0'],
    ['PRODID', 'campus-app'],
    ['BEGIN', 'VEVENT'],
    ['UID', crypto.randomUUID()],
    ['DTSTAMP', toTime(new Date())],
    ['DTSTART', toTime(startDate)],
    ['DTEND', toTime(endDate)],
    ['SUMMARY', title],
    ['LOCATION', location ?? ''],
    ['END', 'VEVENT'],
    ['END', 'VCALENDAR'],
  ]);
  handOver(`${title}.ics`, new Blob([text], { type: 'text/calendar' }));
}
