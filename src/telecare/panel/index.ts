export { FooterAgendaComponent } from './FooterAgendaComponent';
export { TelecareAgendaComponent } from './TelecareAgendaComponent';
export { getHeldAgenda, isSameId, useAgenda } from './useAgenda';
export { handleMeetingPayload, useFetchMeetingData } from './useFetchMeetingData';
