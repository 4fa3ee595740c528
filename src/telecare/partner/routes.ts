import type { ContratoResumo, FamiliarLinha } from '../../core/member';
import type { FuncionalidadeParams } from '../../core/navigation/routes';

export interface LinkParams {
  /** As the picker hands it over: a person, or a contract. */
  beneficiario?: FamiliarLinha | ContratoResumo;
}

export type PartnerRoutes = {
  SelecaoBeneficiario: FuncionalidadeParams | undefined;
  WebViewProntoAtendimentoConexa: LinkParams | undefined;
};
