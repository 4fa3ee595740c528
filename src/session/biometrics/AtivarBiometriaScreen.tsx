import { useReplace } from '../../core/navigation/useReplace';
import { useWayBack } from '../../core/navigation/waysBack';
import { AtivarBiometria } from './AtivarBiometria';
import { useActivation } from './useActivation';

/** Where a member switches biometrics on at any time. */
export function AtivarBiometriaScreen() {
  const replace = useReplace();
  const { loading, ativarBiometria } = useActivation(() => replace('SucessoAtivarBiometria', { buttonText: 'Voltar' }));
  const recusarBiometria = useWayBack();
  return <AtivarBiometria loading={loading} active={ativarBiometria} refuse={recusarBiometria} showFooter={false} />;
}
