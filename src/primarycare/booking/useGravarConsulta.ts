import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { Outcome } from '../../core/navigation/outcome';
import { useSelector } from '../../core/store';
import { useSending } from '../../ui/hooks';
import { post, toProgrammeFailure } from '../send';
import { type Agendamento, getPayloadAgendamento } from '../slice';
import { chosenPlaceOf, isInPerson } from './kind';
import type { ConsultaGravada } from './types';

/** Where a booking begins, by what the operator asks first. The permissions give way to the next step. */
const firstSteps = ['SelecaoTipoAtendimento', 'RequestPermissions', 'ValidarDados'];

const toBody = (booking: Agendamento) => ({
  idAtividade: String(booking.idAtividade),
  idAtendimento: String(booking.idAtendimento),
  idLocal: chosenPlaceOf(booking)?.toString(),
  idProfissional: String(booking.idProfissional),
  idTipoAtendimento: String(booking.idTipoAtendimento),
  tipoAgenda: booking.tipoAgenda,
  dataHora: booking.dataHora,
  idAgenda: booking.idAgenda,
  dadosContato: booking.dadosContato,
});

export function useGravarConsulta() {
  const booking = useSelector(getPayloadAgendamento);
  const { sending: loading, send: gravarConsulta } = useSending(async (): Promise<Outcome> => {
    const { data, error } = await post<ConsultaGravada>('gravarConsulta', toBody(booking));
    if (error) return toProgrammeFailure(error);
    return {
      done: { title: 'Consulta agendada', protocolo: data?.numeroProtocolo },
      result: { name: 'SucessoGravarConsulta', params: { data, inPerson: isInPerson(booking) }, closes: firstSteps },
      changes: EnumFuncionalidade.APS,
    };
  });
  return { loading, gravarConsulta };
}
