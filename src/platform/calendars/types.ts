export interface DeviceCalendar {
  id: string;
  title: string;
  allowsModifications: boolean;
}

export interface CalendarEvent {
  title: string;
  /** Both hold the event's text: Android stores only the description, iOS only the notes. */
  description: string;
  notes: string;
  /** Both ISO 8601 in UTC, with milliseconds. */
  start: string;
  end: string;
  /** One reminder for each number, that many minutes before the start. */
  minutesBefore: readonly number[];
}

export interface Calendars {
  /** Asks for access to read and write. If it is refused, `list` rejects. */
  requestAccess(): Promise<void>;
  /** Rejects without access. */
  list(): Promise<DeviceCalendar[]>;
  /** Rejects if the calendar doesn't accept the event. The system also syncs the event to the calendar's account. */
  save(calendarId: string, event: CalendarEvent): Promise<void>;
}
