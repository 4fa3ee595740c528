export interface DeviceCalendar {
  id: string;
  title: string;
  allowsModifications: boolean;
}

export interface CalendarEvent {
  title: string;
  /** An event has one text: Android keeps the description, iOS the notes. */
  description: string;
  notes: string;
  /** Both ISO 8601 in UTC, with milliseconds. */
  start: string;
  end: string;
  /** One reminder for each, so many minutes before the start. */
  minutesBefore: readonly number[];
}

export interface Calendars {
  /** Asks to read and write; a refusal shows when the calendars are listed. */
  requestAccess(): Promise<void>;
  /** Rejects without access. */
  list(): Promise<DeviceCalendar[]>;
  /** Rejects when the calendar does not take it. The system passes it on to the calendar's account. */
  save(calendarId: string, event: CalendarEvent): Promise<void>;
}
