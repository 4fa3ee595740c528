import { StackActions } from '@react-navigation/native';
import { getRotasMinhasConsultas } from '../../appointments';
import { useAlert } from '../../core/alert';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi } from '../../core/http';
import { useSelector } from '../../core/store';
import { useIsMounted } from '../../ui/hooks';
import { useBookingNavigation } from '../routes';

/** Sends the chosen person with their contact data as the one responsible for the teleconsultation. */
export function useChangeResponsible() {
  const navigation = useBookingNavigation();
  const { show } = useAlert();
  const isMounted = useIsMounted();
  const rota = useSelector(getRotasMinhasConsultas)?.alteraResponsavelAtendimento;
  const fluxo = useSelector((state) => state.minhasConsultas.fluxoAlterarReponsavelAtendimento);

  return async (dadosContato: Record<string, unknown>) => {
    const { chaveUnica, nome, tipoBeneficiario, permissoesApp } = fluxo.responsavelAtendimento;
    const body = { chaveUnica, nome, idMeeting: fluxo.idMeeting, dadosContato };
    const { status, message } = await new BaseApi(EnumFuncionalidade.MinhasConsultas).doRequest(rota, {}, body);
    if (!status) return show({ title: 'Atenção', message });
    if (!isMounted()) return;

    const takesCalls = tipoBeneficiario === 'Titular' || permissoesApp?.canSendPushVoip === true;
    // No way back leads to the steps of a change that is made.
    if (navigation.getState().index > 0) navigation.popToTop();
    const end = takesCalls ? fluxo.telaFinalizacaoAlteracaoResponsavel : 'AvisoResponsavelAtendimento';
    navigation.dispatch(StackActions.replace(end));
  };
}
