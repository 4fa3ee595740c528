import {
  isStatusEncerrado,
  type Minutos,
  showBoxTeleconsultaEfetuada,
  showButtonTeleconsulta,
} from '../../appointments';
import type { Talvez } from '../../core/types';
import { enumTipoAgenda } from '../rules';
import type { Codigo } from '../types';
import type { AgendaAPS } from './types';

/** The kind comes as a number or a text. An empty text must not count as 0, which means remote. */
export const isTipoAgenda = (tipoAgenda: Talvez<Codigo>, kind: keyof typeof enumTipoAgenda) =>
  String(tipoAgenda ?? '').trim() !== '' && Number(tipoAgenda) === enumTipoAgenda[kind];

export const showSalaEsperaAPS = (agenda: AgendaAPS, isMeeting: boolean) =>
  !isMeeting && isTipoAgenda(agenda.tipoAgenda, 'REMOTO') && Boolean(agenda.meeting?.idMeeting);

interface Teleconsulta {
  agenda: AgendaAPS;
  utilizaTelecare: Talvez<boolean>;
  tempoExibicaoEntrarTeleconsulta?: Minutos;
  tempoPermitirExibicaoBotaoTeleconsulta?: Minutos;
}

export const showTeleconsultaActions = ({ agenda, ...given }: Teleconsulta) =>
  Boolean(given.utilizaTelecare) &&
  !isStatusEncerrado(agenda.status) &&
  !showBoxTeleconsultaEfetuada(agenda, given.tempoExibicaoEntrarTeleconsulta) &&
  showButtonTeleconsulta(agenda, given.tempoPermitirExibicaoBotaoTeleconsulta);
