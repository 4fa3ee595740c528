import { EnumTipoMeeting, isProntoAtendimento, type MeetingData } from '../../calls/meeting';
import type { Talvez } from '../../core/types';
import { DetalheConsultaAPS } from './DetalheConsultaAPS';
import { DetalhePA } from './DetalhePA';
import type { PanelProps } from './panelProps';
import { TelecareAgendaComponent } from './TelecareAgendaComponent';

interface FooterAgendaProps extends PanelProps {
  meetingData: Talvez<MeetingData>;
  /** The id of the programme's activity, or of the appointment. */
  idRegistro?: string | number;
}

/** The panel at the bottom of a call or waiting room, with the consultation's data. */
export function FooterAgendaComponent({ meetingData, idRegistro, ...props }: FooterAgendaProps) {
  if (!meetingData) return null;
  const { meeting } = meetingData;
  const configuracao = meetingData.configuracao ?? meeting?.configuracao;
  if (configuracao?.origem === EnumTipoMeeting.APS)
    return idRegistro ? <DetalheConsultaAPS key={idRegistro} idAtividade={idRegistro} {...props} /> : null;
  if (isProntoAtendimento(meeting?.tipoMeeting))
    return <DetalhePA meetingType={props.meetingType} idMeeting={meeting?.idMeeting} />;
  return <TelecareAgendaComponent idAgenda={idRegistro} {...props} />;
}
