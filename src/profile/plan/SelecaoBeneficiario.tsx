import { BeneficiarioAcessoFuncionalidade, DinamicHeader, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { StackScreenProps } from '../../core/navigation/routes';
import type { PINSSRoutes } from './routes';

export function SelecaoBeneficiario({ navigation }: StackScreenProps<PINSSRoutes, 'SelecaoBeneficiario'>) {
  return (
    <ScreenFrame header={<DinamicHeader title="Selecionar o beneficiário" />}>
      <BeneficiarioAcessoFuncionalidade
        idFuncionalidade={EnumFuncionalidade.PINSS}
        callback={(beneficiario) => navigation.navigate('DetalhePINSS', { beneficiario })}
      />
    </ScreenFrame>
  );
}
