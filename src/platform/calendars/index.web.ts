import { ask } from '../browser/dialog';
import { playedPermission } from '../browser/playedPermission';
import { playedCalendars } from './played';
import type { CalendarEvent, Calendars, DeviceCalendar } from './types';

export type { CalendarEvent, DeviceCalendar } from './types';

const access = playedPermission('calendars', 'Permitir o acesso ao calendário?');

async function list() {
  if ((await access.status()) !== 'granted') throw new Error('There is no access to the calendars.');
  return [...playedCalendars.calendars];
}

function showSaved(calendar: DeviceCalendar, { title, description, start, minutesBefore }: CalendarEvent) {
  const when = new Date(start).toLocaleString('pt-BR', { dateStyle: 'short', timeStyle: 'short' });
  const reminders = `Lembretes: ${minutesBefore.join(' e ')} minutos antes`;
  ask({
    title: `No calendário ${calendar.title}`,
    message: [...new Set([title, description, when, reminders])].join(' · '),
    options: ['Fechar calendário'],
    cancelIndex: 0,
  });
}

export const calendars: Calendars = {
  requestAccess: async () => {
    await access.request();
  },
  list,
  save: async (calendarId, event) => {
    const calendar = (await list()).find(({ id }) => id === calendarId);
    if (!calendar?.allowsModifications) throw new Error('The calendar takes no events.');
    playedCalendars.events.push({ ...event, calendarId });
    if (globalThis.document) showSaved(calendar, event);
  },
};
