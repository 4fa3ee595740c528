import type { ComponentType } from 'react';
import type { Data } from '../../core/helpers/dates';
import type { Numerico, Talvez } from '../../core/types';
import type { Ocorrencia } from '../../requests/types';
import type { Periodo } from '../../ui/calendar/slice';
import type { PeriodoFiltro } from '../../ui/filters/records';
import type { SectionByContrato } from '../../ui/lists';

/** What the records of both statements have in common. */
export interface RegistroExtrato {
  chaveUnica?: Talvez<string>;
  situacao?: Talvez<{ descricao?: string; cor?: string }>;
}

/** The operator's records and the member's requests, by contract. */
export type Extratos<Registro> = SectionByContrato<Registro | Ocorrencia>[];

/** Where a history's records come from. */
export interface OrigemHistorico {
  /** The chosen period of the records, unless it is the default one. */
  periodo?: Talvez<PeriodoFiltro>;
  isStale?: boolean;
  /** The contract to begin with. */
  contrato?: Talvez<string>;
}

export interface ParametrosExtrato {
  rangeDataListaReembolso: Numerico;
  periodoBuscaMeses: Numerico;
  permiteNovoReembolso: boolean;
  permiteNovaSolicitacao: boolean;
  idTemplateSolicitacao: string | number;
  idTipoOcorrencia: string | number;
  quantidadeItensLista: Numerico;
  exibeFiltroPeriodo: boolean;
}

/** Everything in which the lists of refunds and of authorisations differ. */
export interface TipoExtrato<Registro> {
  idFuncionalidade: string;
  /** The names of these settings in the functionality's configuration. */
  names: {
    rota: string;
    meses: 'rangeDataListaReembolso' | 'periodoBuscaMeses';
    permiteNovo: 'permiteNovoReembolso' | 'permiteNovaSolicitacao';
    labelBotaoNovo: string;
  };
  /** The text of the card that opens the wizard. */
  labelNovo: string;
  /** Turns a number of months into a period. */
  handleDataFiltro: (meses: number) => Periodo;
  idOf: (registro: Registro) => Talvez<string | number>;
  dateOf: (registro: Registro) => Talvez<Data>;
  subjectOf: (registro: Registro) => Talvez<string>;
  historico: (lista: Extratos<Registro>, origem: OrigemHistorico) => { screen: string; payload: object };
  Row: ComponentType<{ item: Registro | Ocorrencia }>;
}
