import { useResultExit } from '../core/navigation/waysBack';
import { useSelector } from '../core/store';
import { getParametros } from './config';
import { useAPSNavigation } from './routes';

/**
 * For the result of a booking or an enrolment, from which all ways lead to the home. In a tab the choice of a person stands
 * behind that, since no card leads there again.
 */
export function useOpenHome() {
  const navigation = useAPSNavigation();
  const { exibeSelecaoBeneficiario } = useSelector(getParametros);
  return useResultExit(() => {
    const isTab = navigation.getParent()?.getState().type === 'tab';
    const choice = isTab && exibeSelecaoBeneficiario ? [{ name: 'SelecaoBeneficiario' } as const] : [];
    navigation.reset({ routes: [...choice, { name: 'ListaAtividades' }] });
  });
}
