import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FuncionalidadeParams, RegistroParams } from '../core/navigation/routes';
import type { Talvez } from '../core/types';
import type { SecaoConsultas } from './sections';
import type { Agenda, ConfiguracoesAgenda, IdAgenda, PacienteAgenda, Pendencia, ResponsavelAtendimento } from './types';
import type { OfferedDays } from './views/times/MonthChooser';

type ListaParams = FuncionalidadeParams & { refresh?: boolean };

export interface MapaParams {
  titulo?: string;
  endereco: string;
  marker: { coords: { latitude: number; longitude: number } };
}

export interface NovaConsultaParams {
  configuracoesAgenda?: Talvez<ConfiguracoesAgenda>;
  exibeSomenteAgendamento?: boolean;
  iniciaProntoAtendimento?: boolean;
  iniciaAgendamentoPresencial?: boolean;
  iniciaAgendamentoTeleconsulta?: boolean;
}

/** The first screen of each booking stack. */
type BookingEntry = { TermoUso: undefined };

interface HistoricoParams {
  lista: Agenda[];
  /** The sections from which the appointments come: by default the earlier ones. */
  secoes?: SecaoConsultas['title'][];
  titulo?: string;
  /** Whether the list was stale. */
  isStale?: boolean;
}

export type ConsultasRoutes = {
  ListaConsultas: ListaParams | undefined;
  HistoricoConsultas: HistoricoParams;
  SelecaoTipoConsulta: NovaConsultaParams | undefined;
  Detalhe_53: { idAgenda?: IdAgenda } & RegistroParams;
  MapaLocalAtendimento: MapaParams;
  SucessoCancelarConsulta: { mensagem?: string } | undefined;
  ConsultaPresencial: NavigatorScreenParams<BookingEntry>;
  Teleconsulta: NavigatorScreenParams<BookingEntry & { InfoSelecaoResponsavel: undefined }>;
  FinalizaAgendamentoPresencial: undefined;
  FinalizaAgendamentoTeleconsulta: undefined;
  ProntoAtendimento: NavigatorScreenParams<BookingEntry>;
  SucessoConfirmarConsulta: { mensagem?: string } | undefined;
  ListaPendencias: { idAgenda: IdAgenda };
  DetalhePendencia: {
    tipoPendencia: NonNullable<Pendencia['tipo']>;
    responsavelAtendimento: ResponsavelAtendimento;
    paciente?: Talvez<PacienteAgenda>;
  };
  CalendarDay: OfferedDays;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MinhasConsultas: NavigatorScreenParams<ConsultasRoutes> | ListaParams | undefined;
    }
  }
}
