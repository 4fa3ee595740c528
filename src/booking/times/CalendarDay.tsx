export { WhitePage as CalendarDay } from '../../ui/feedback/WhitePage';
