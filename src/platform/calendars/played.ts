import type { CalendarEvent, DeviceCalendar } from './types';

/** What the browser has in the place of the phone's calendars; tests change and read it. */
export const playedCalendars: { calendars: DeviceCalendar[]; events: (CalendarEvent & { calendarId: string })[] } = {
  calendars: [
    { id: 'pessoal', title: 'Pessoal', allowsModifications: true },
    { id: 'feriados', title: 'Feriados', allowsModifications: false },
    { id: 'familia', title: 'Família', allowsModifications: true },
  ],
  events: [],
};
