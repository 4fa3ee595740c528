import type { Registro } from './types';

interface Funcionalidade {
  idFuncionalidade: string;
}

export type ListaRoute = 'ListaExtratoCotaCapital' | 'ListaInformeRendimentos';

export type RegistrosRoutes = Record<ListaRoute, Funcionalidade> & { DetalheRegistroPdf: Registro & Funcionalidade };
