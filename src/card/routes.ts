import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FuncionalidadeParams } from '../core/navigation/routes';
import type { ChaveBeneficiario } from './types';

export type CartaoVirtualRoutes = {
  SelecaoBeneficiario: FuncionalidadeParams | undefined;
  CartaoRavinel: { beneficiarioSelecionado: ChaveBeneficiario };
  CartaoRavinelQRCode: { beneficiarioSelecionado: ChaveBeneficiario };
};

/** The standard card lies on its side, so it stands in the root stack, without the tab bar. */
export type CarteirinhaRoutes = {
  CarteirinhaVirtual: ChaveBeneficiario | undefined;
  TokenCartaoVirtual: ChaveBeneficiario;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends CarteirinhaRoutes {
      CartaoVirtual: NavigatorScreenParams<CartaoVirtualRoutes> | FuncionalidadeParams | undefined;
    }
  }
}
