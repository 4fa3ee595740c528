import { EnumTipoMeeting, isProntoAtendimento, type MeetingData } from '../../calls/meeting';
import type { Talvez } from '../../core/types';
import { loadOnDraw } from '../../ui/loadOnDraw';
import { DetalhePA } from './DetalhePA';
import type { PanelProps } from './panelProps';
import { TelecareAgendaComponent } from './TelecareAgendaComponent';

/** Only the programme's calls load its code. */
const DetalheConsultaAPS = loadOnDraw(
  () => (require('./DetalheConsultaAPS') as typeof import('./DetalheConsultaAPS')).DetalheConsultaAPS,
);

interface FooterAgendaProps extends PanelProps {
  meetingData: Talvez<MeetingData>;
  /** The programme's activity, else the appointment. */
  idRegistro?: string | number;
}

/** The panel about the attendance that a call belongs to. It lies over the bottom of its parent. */
export function FooterAgendaComponent({ meetingData, idRegistro, ...props }: FooterAgendaProps) {
  if (!meetingData) return null;
  const { meeting } = meetingData;
  const configuracao = meetingData.configuracao ?? meeting?.configuracao;
  if (configuracao?.origem === EnumTipoMeeting.APS)
    return idRegistro ? <DetalheConsultaAPS idAtividade={idRegistro} {...props} /> : null;
  if (isProntoAtendimento(meeting?.tipoMeeting))
    return <DetalhePA meetingType={props.meetingType} idMeeting={meeting?.idMeeting} />;
  return <TelecareAgendaComponent idAgenda={idRegistro} {...props} />;
}
