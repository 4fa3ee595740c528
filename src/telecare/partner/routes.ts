import type { ContratoResumo, FamiliarLinha } from '../../core/member';
import type { FuncionalidadeParams } from '../../core/navigation/routes';

export interface LinkParams {
  /** The person or contract that was chosen. */
  beneficiario?: FamiliarLinha | ContratoResumo;
}

export type PartnerRoutes = {
  SelecaoBeneficiario: FuncionalidadeParams | undefined;
  WebViewProntoAtendimentoConexa: LinkParams | undefined;
};
