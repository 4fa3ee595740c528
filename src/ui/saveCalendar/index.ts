export { CalendarChooser } from './CalendarChooser';
export { SaveCalendarModal } from './SaveCalendarModal';
