import { appointmentsChanged, getRotasMinhasConsultas, getTextos } from '../../appointments';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi } from '../../core/http';
import { type Outcome, toFailure } from '../../core/navigation/outcome';
import { useSelector } from '../../core/store';
import { useSending } from '../../ui/hooks';

/** Sends the chosen person with their contact data as the one responsible for the teleconsultation. */
export function useChangeResponsible() {
  const rota = useSelector(getRotasMinhasConsultas)?.alteraResponsavelAtendimento;
  const textos = useSelector(getTextos);
  const fluxo = useSelector((state) => state.minhasConsultas.fluxoAlterarReponsavelAtendimento);

  const { send } = useSending(async (dadosContato: Record<string, unknown>): Promise<Outcome> => {
    const { chaveUnica, nome, tipoBeneficiario, permissoesApp } = fluxo.responsavelAtendimento;
    const body = { chaveUnica, nome, idMeeting: fluxo.idMeeting, dadosContato };
    const response = await new BaseApi(EnumFuncionalidade.MinhasConsultas).doRequest(rota, {}, body);
    if (!response.status) return { ...toFailure(response), ...appointmentsChanged };

    const takesCalls = tipoBeneficiario === 'Titular' || permissoesApp?.canSendPushVoip === true;
    const name = takesCalls ? fluxo.telaFinalizacaoAlteracaoResponsavel : 'AvisoResponsavelAtendimento';
    return {
      done: {
        title: textos?.tituloSucessoAlterarResponsavelAtendimento,
        message: textos?.textoSucessoAlterarResponsavelAtendimento,
      },
      result: { name, closes: 'steps' },
      ...appointmentsChanged,
    };
  });
  return send;
}
