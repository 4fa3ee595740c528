import { isProntoAtendimento, type MeetingData } from '../../calls/meeting';
import type { Talvez } from '../../core/types';
import { DetalhePA } from './DetalhePA';
import { TelecareAgendaComponent } from './TelecareAgendaComponent';
import type { PanelProps } from './types';

interface FooterAgendaProps extends PanelProps {
  meetingData: Talvez<MeetingData>;
  /** The programme's activity, else the appointment. */
  idRegistro?: string | number;
}

/** The panel about the attendance that a call belongs to. It lies over the bottom of its parent. */
export function FooterAgendaComponent({ meetingData, idRegistro, ...props }: FooterAgendaProps) {
  if (!meetingData) return null;
  const { meeting } = meetingData;
  if (isProntoAtendimento(meeting?.tipoMeeting))
    return <DetalhePA meetingType={props.meetingType} idMeeting={meeting?.idMeeting} />;
  return <TelecareAgendaComponent idAgenda={idRegistro} {...props} />;
}
