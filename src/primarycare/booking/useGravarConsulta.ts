import { useStayWhile } from '../../core/navigation/waysBack';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useSingleRun } from '../../ui/hooks';
import { send } from '../send';
import { type Agendamento, getPayloadAgendamento } from '../slice';
import { chosenPlaceOf } from './kind';
import type { ConsultaGravada } from './types';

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

export function useGravarConsulta(onSaved: (data: Talvez<ConsultaGravada>) => void) {
  const booking = useSelector(getPayloadAgendamento);
  const { running: loading, run: gravarConsulta } = useSingleRun(async () => {
    const { status, data } = await send<ConsultaGravada>('gravarConsulta', toBody(booking));
    if (status) onSaved(data);
  });
  useStayWhile(loading);
  return { loading, gravarConsulta };
}
