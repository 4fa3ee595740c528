import type { ContratoResumo, FamiliarLinha } from '../../core/member';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
import type { Talvez } from '../../core/types';
import type { Secao } from './types';

export type PINSSRoutes = {
  SelecaoBeneficiario: FuncionalidadeParams | undefined;
  DetalhePINSS: { beneficiario: FamiliarLinha | ContratoResumo };
  DetalheDocumentoPINSS: { url?: Talvez<string>; titulo?: string } & PINSSRoutes['DetalhePINSS'];
  DetalheCarencia: { carencias: Secao };
};
