import type { NavigatorScreenParams } from '@react-navigation/native';
import type { DadosMeeting, IdMeeting, MeetingData } from './meeting';

/** The screens of a call. Without a `meeting` they take the stored call; a link names its appointment alone. */
export type CallRoutes = {
  IncomingCallScreen: MeetingData | undefined;
  CallScreen: (MeetingData & { autorizacao?: boolean; idAgenda?: string }) | undefined;
};

/** A meeting's record, which the waiting room loads. */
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
  /** Spares the waiting room its own load. */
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
  /** Of a scheduled consultation. */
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
