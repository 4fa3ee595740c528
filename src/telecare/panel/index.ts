export { FooterAgendaComponent } from './FooterAgendaComponent';
export { TelecareAgendaComponent } from './TelecareAgendaComponent';
export { type SalaEspera, useFetchMeetingData } from './useFetchMeetingData';
