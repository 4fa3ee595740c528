import { StackActions, useNavigation } from '@react-navigation/native';
import { AtivarBiometria } from './AtivarBiometria';
import { useActivation } from './useActivation';

/** Where a member switches biometrics on at any time. */
export function AtivarBiometriaScreen() {
  const navigation = useNavigation();
  const { loading, ativarBiometria } = useActivation(() =>
    navigation.dispatch(StackActions.replace('SucessoAtivarBiometria', { buttonText: 'Voltar' })),
  );
  const recusarBiometria = () => navigation.goBack();
  return <AtivarBiometria loading={loading} active={ativarBiometria} refuse={recusarBiometria} showFooter={false} />;
}
