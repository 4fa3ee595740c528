import type { NavigatorScreenParams } from '@react-navigation/native';
import type { MapaParams } from '../appointments/routes';
import { type FuncionalidadeParams, type StackScreenProps, useStackNavigation } from '../core/navigation/routes';
import type { Talvez } from '../core/types';
import type { AgendaAPS, AgendaDaAtividade } from './appointment/types';
import type { ConsultaGravada } from './booking/useGravarConsulta';
import type { HorarioAtendimento } from './team/types';
import type { Codigo } from './types';

/** The attendance whose activity led to a course. */
export interface AtendimentoParams {
  idAtividade?: Codigo;
  idAtendimento?: Codigo;
  idTipoAtendimento?: Codigo;
}

export type APSRoutes = {
  SelecaoBeneficiario: FuncionalidadeParams | undefined;
  InformativoAdesao: undefined;
  TermoUso: undefined;
  FormularioAdesao: undefined;
  EncerramentoAdesao: { data?: Talvez<{ protocolo?: Talvez<Codigo> }> };
  ListaAtividades: undefined;
  ListaAtividadesProgramas: { idPrograma: Codigo; idGrupo: Codigo; nomePrograma?: string };
  DetalheAtividade: { idAtividade: Codigo };
  DetalheAtividadeEducacional: { idAtividade: Codigo };
  EquipeSaude: undefined;
  EquipeSaudeHorarios: { horarios?: HorarioAtendimento[] };
  Graficos: undefined;
  FormularioAtividade: AtendimentoParams & { idFormulario?: Talvez<string>; idQuestionario?: Codigo };
  FormularioIndicador: { indicador: { idFormulario: string; codigo: Codigo } };
  RequestPermissions: undefined;
  SelecaoTipoAtendimento: { idClassificacaoTipoAtendimento?: Codigo };
  DetalheAgenda: Omit<AgendaDaAtividade, 'agenda'> & { agenda?: Talvez<AgendaAPS>; isStale?: boolean };
  ValidarDados: undefined;
  LocalAtendimento: undefined;
  ListaProfissionais: undefined;
  DetalheProfissional: {
    idProfissional: Codigo;
    dataSelecionada?: string;
    /** The name of the place at which the professional was chosen. */
    local?: string;
  };
  ConfirmaConsulta: undefined;
  SucessoGravarConsulta: { data?: Talvez<ConsultaGravada>; inPerson: boolean };
  SucessoCancelarConsulta: { mensagem?: string; idAtividade?: Codigo };
  SucessoRegistroIndicador: { titulo: string; mensagem?: Talvez<string> };
  ListaIndicadoresFavoritos: undefined;
  DetalheAnexo: { id: Codigo; descricao?: string };
  DetalheCurso: AtendimentoParams & { idCurso: Codigo; nomeCurso?: string };
  DetalheTurmaProgramacao: AtendimentoParams & { idTurma: Codigo; origemEncontro?: number; idCurso: Codigo };
  DetalheTurma: { idTurma: Codigo; origemEncontro?: number };
  DetalheEncontro: { idEncontro: Codigo };
  SucessoInscricaoCurso: { data?: Talvez<{ titulo?: string; mensagem?: string; protocolo?: Talvez<Codigo> }> };
  ChatEquipeSaude: FuncionalidadeParams | undefined;
  MapaLocalAtendimento: MapaParams;
};

export type APSScreenProps<Name extends keyof APSRoutes> = StackScreenProps<APSRoutes, Name>;

export const useAPSNavigation = () => useStackNavigation<APSRoutes>();

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      APS: NavigatorScreenParams<APSRoutes> | FuncionalidadeParams | undefined;
    }
  }
}
