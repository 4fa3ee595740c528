import { useStackNavigation } from '../../core/navigation/routes';
import { useReplace } from '../../core/navigation/useReplace';
import { AtivarBiometria } from './AtivarBiometria';
import { useActivation } from './useActivation';

/** Where a member switches biometrics on at any time. */
export function AtivarBiometriaScreen() {
  const navigation = useStackNavigation();
  const replace = useReplace();
  const { loading, ativarBiometria } = useActivation(() => replace('SucessoAtivarBiometria', { buttonText: 'Voltar' }));
  const recusarBiometria = () => navigation.goBack();
  return <AtivarBiometria loading={loading} active={ativarBiometria} refuse={recusarBiometria} showFooter={false} />;
}
