import type { Descrito, Local, PessoaAgendamento, Servico } from '../appointments';
import type { ConsultasRoutes } from '../appointments/routes';
import { useStackNavigation } from '../core/navigation/routes';

interface ValidarDadosParams {
  /** The person whose data the form is filled with. */
  beneficiario: PessoaAgendamento;
  showBreadcrumbs?: boolean;
  alterarResponsavelAtendimento?: boolean;
}

/** The steps that every booking with a time goes through. */
type TimedRoutes = {
  TermoUso: undefined;
  SelecaoPaciente: undefined;
  ValidarDados: ValidarDadosParams;
  ListaEspecialidades: undefined;
  ListaServicos: { servicos: Servico[] };
  ListaProfissionais: { profissionaisAgendasPrecarregados?: boolean } | undefined;
  DetalheProfissional: {
    idProfissional: string | number;
    dataSelecionada?: string;
    /** The place whose times are shown. Without it, the times of every place. */
    idLocal?: Local['id'];
    /** The specialty whose times are shown, if the member hasn't chosen one. */
    idEspecialidade?: Descrito['id'];
  };
  RevisarConsulta: undefined;
  FinalizaConsulta: undefined;
};

export type PresencialRoutes = TimedRoutes & { LocalAtendimento: undefined };

export type VideoRoutes = TimedRoutes & {
  RequestMeetingPermissionScreen: undefined;
  SelecaoResponsavel: undefined;
  SelecaoResponsavelMembroFamiliar: undefined;
  AvisoResponsavelAtendimento: undefined;
  NovoContato: undefined;
  IntroSelecaoResponsavel: undefined;
  InfoSelecaoResponsavel: undefined;
  SucessoAlterarResponsavel: undefined;
};

export type ProntoAtendimentoRoutes = {
  TermoUso: undefined;
  RequestMeetingPermissionScreen: undefined;
  SelecaoPaciente: undefined;
  Questionario: undefined;
  ListaEspecialidades: undefined;
  ConfirmaAgendamento: undefined;
};

/** All that a step can open: the routes of the three stacks, and those of the appointments around them. */
export type BookingRoutes = PresencialRoutes & VideoRoutes & ProntoAtendimentoRoutes & ConsultasRoutes;

export const useBookingNavigation = () => useStackNavigation<BookingRoutes>();
