import type { ParametrosConsultas } from '../appointments';
import type { ParametrosBoleto } from '../billing';
import type { Numerico, ParametrosFuncionalidade, Rotas, Talvez, Textos } from '../core/types';

export const EnumSlotHome = {
  Atalho: '8000',
  Boleto: '8001',
  Coparticipacao: '8002',
  MeusProtocolos: '8003',
  MinhasConsultas: '8004',
  Tarefas: '8005',
  Recursos: '8006',
} as const;

interface ParametrosSlot {
  titulo?: string;
  /** Ids of bill situations between semicolons, the most pressing first. */
  ordemPrioridade?: Talvez<string>;
  quantidadeItensLista?: Numerico;
  exibeBotaoListarConsultas?: Talvez<boolean>;
  exibeOpcoesAgendamento?: boolean;
  iconeProntoAtendimento?: string;
  iconeAgendarConsulta?: string;
  textos?: Textos;
}

export interface SlotProps {
  config: {
    rotas?: Rotas;
    parametros?: ParametrosSlot;
    funcionalidadeVinculadaConfig?: { parametros?: ParametrosFuncionalidade & ParametrosBoleto & ParametrosConsultas };
  };
}
