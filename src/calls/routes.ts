import type { NavigatorScreenParams } from '@react-navigation/native';
import type { DadosMeeting, IdMeeting, MeetingData } from './meeting';

/**
 * The screens of a call. Without a `meeting` in the parameters they show the stored call. A link gives only the
 * appointment's id.
 */
export type CallRoutes = {
  IncomingCallScreen: MeetingData | undefined;
  CallScreen: (MeetingData & { autorizacao?: boolean; idAgenda?: string }) | undefined;
};

/** The server's record of a meeting, as the waiting room loads it. */
export interface DadosSalaEspera extends DadosMeeting {
  idMeeting?: IdMeeting;
  identificadorExterno?: string | number;
  status?: number;
  paciente?: { nome?: string; telefone?: string } | null;
  especialidade?: { descricao?: string } | null;
  meeting?: MeetingData['meeting'];
}

interface SalaEsperaParams {
  idMeeting?: IdMeeting | null;
  idAgenda?: string | number;
  /** The record, if the opening screen has it already. Then the waiting room doesn't load it. */
  data?: DadosSalaEspera;
}

interface AutorizationErrorParams {
  idMeeting?: IdMeeting | null;
  message?: string;
  backHandlerOptions: { goBack?: boolean; exitApp?: boolean; screen?: string; params?: object };
}

interface FinalizaAtendimentoParams {
  tipoMeeting?: number;
  origem?: number;
  appAberto?: boolean;
  idMeeting?: IdMeeting;
  /** Only set for a scheduled consultation. */
  idAgenda?: string | number;
  ocorrencia?: DadosMeeting['ocorrencia'];
  connectionFailed?: boolean;
}

interface EncerramentoParams {
  origemChamada?: number;
  appAberto?: boolean;
}

interface AvaliacaoParams extends EncerramentoParams {
  ocorrencia?: DadosMeeting['ocorrencia'];
  tipoMeeting?: number;
  idSurvey?: string | number;
}

export type TelecareRoutes = CallRoutes & {
  SalaEsperaTelecare: SalaEsperaParams;
  AutorizationError: AutorizationErrorParams;
  FinalizaAtendimentoTelecare: FinalizaAtendimentoParams;
  AvaliacaoChamada: AvaliacaoParams;
  EncerramentoAvaliacao: EncerramentoParams;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends CallRoutes {
      TelecareStack: NavigatorScreenParams<TelecareRoutes>;
      FilaEspera: undefined;
      FinalizaAgendamentoProntoAtendimento: undefined;
    }
  }
}
