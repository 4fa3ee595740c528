/*
 * Plays the phone's calendars behind a permission. The getters reach them through `list`, which
 * checks the permission at each call and wraps the plain records in new shared objects. Their
 * `createEvent` then adds to `savedEvents`, where a step can look.
 */
import { type Fake, kept } from '../device.ts';
import { permissionFunctions, SharedObject, unasked } from '../expo.ts';

export const calendarPermission = kept(unasked);

export const phoneCalendars = kept(() => [
  { id: '1', title: 'Pessoal', color: '#3366CC', allowsModifications: true, source: { name: 'Local' } },
  { id: '2', title: 'Trabalho', color: '#CC6633', allowsModifications: true, source: { name: 'Local' } },
  { id: '3', title: 'Feriados', color: '#33CC66', allowsModifications: false, source: { name: 'Assinaturas' } },
]);

/** Each with its `calendarId`, and otherwise as the library handed it over. */
export const savedEvents = kept((): Record<string, unknown>[] => []);

export const fake: Fake = (device, { error }) => {
  const permission = permissionFunctions(device, calendarPermission(device));

  class ExpoCalendarEvent extends SharedObject {}

  class ExpoCalendar extends SharedObject {
    id = '';
    allowsModifications = false;

    async createEvent(details: object) {
      if (!this.allowsModifications) throw error('ERR_EVENT_NOT_SAVED');
      // The deep copy keeps later changes to `details` out of the saved event. `calendarId` comes
      // last, so it wins over one in `details`.
      const event = { ...structuredClone(details), calendarId: this.id };
      // `push` returns the new length, so the first event gets the id "1" and the second "2". Only
      // the returned object carries it, not the saved event.
      const id = String(savedEvents(device).push(event));
      return Object.assign(new ExpoCalendarEvent(), event, { id });
    }
  }

  function list() {
    if (calendarPermission(device).status !== 'granted') throw error('ERR_MISSING_PERMISSIONS');
    // The record's fields replace the defaults of the class, so "Feriados" refuses new events and
    // the other two take them.
    return phoneCalendars(device).map((calendar) => Object.assign(new ExpoCalendar(), calendar));
  }

  return {
    expo: {
      // The older interface, which the library looks for as it loads.
      ExpoCalendar: {},
      CalendarNext: {
        ExpoCalendar,
        ExpoCalendarEvent,
        ExpoCalendarAttendee: class extends SharedObject {},
        ExpoCalendarReminder: class extends SharedObject {},
        getCalendarPermissions: permission.get,
        requestCalendarPermissions: permission.request,
        // `async` turns a throw of `list` into a rejected promise, whereas
        // `getDefaultCalendarSync` throws at the call itself.
        getCalendars: async () => list(),
        getCalendarById: async (id: string) => {
          const calendar = list().find((known) => known.id === id);
          if (!calendar) throw error('ERR_CALENDAR_NOT_FOUND');
          return calendar;
        },
        getDefaultCalendarSync: device.os === 'ios' ? () => list()[0] : undefined,
      },
    },
  };
};
