export { CalendarListComponent } from './CalendarListComponent';
export * from './period';
export type { Periodo } from './slice';
export type { CalendarListParams } from './useCalendar';
