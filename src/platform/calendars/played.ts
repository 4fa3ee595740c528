import type { CalendarEvent, DeviceCalendar } from './types';

/** The simulated calendars of the browser version; tests change and read them. */
export const playedCalendars: { calendars: DeviceCalendar[]; events: (CalendarEvent & { calendarId: string })[] } = {
  calendars: [
    { id: 'pessoal', title: 'Pessoal', allowsModifications: true },
    { id: 'feriados', title: 'Feriados', allowsModifications: false },
    { id: 'familia', title: 'Família', allowsModifications: true },
  ],
  events: [],
};
