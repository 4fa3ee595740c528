import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FuncionalidadeParams, RegistroParams } from '../../core/navigation/routes';
import type { SectionByContrato } from '../../ui/lists';
import type { ChaveTitulo, Debito } from './types';

export type BoletoRoutes = {
  ListaBoleto: FuncionalidadeParams | undefined;
  Detalhe_14: Partial<Debito> & RegistroParams;
  ResumoCobranca: ChaveTitulo;
  BoletoPdf: ChaveTitulo;
  ComprovantePagamentoPdf: ChaveTitulo;
  HistoricoBoleto: { lista: SectionByContrato<Debito>[]; isStale?: boolean; contrato?: string | null };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Boleto: NavigatorScreenParams<BoletoRoutes> | FuncionalidadeParams | undefined;
    }
  }
}
