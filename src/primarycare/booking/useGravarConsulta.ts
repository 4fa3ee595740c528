import { useEffect } from 'react';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useSingleRun } from '../../ui/hooks';
import { useAPSNavigation } from '../routes';
import { send } from '../send';
import { type Agendamento, getPayloadAgendamento } from '../slice';
import { isWayBack } from '../useResultExit';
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

/** Until the answer the screen stays: whoever left now would not learn that they have an appointment. */
export function useGravarConsulta(onSaved: (data: Talvez<ConsultaGravada>) => void) {
  const navigation = useAPSNavigation();
  const booking = useSelector(getPayloadAgendamento);
  const { running: loading, run: gravarConsulta } = useSingleRun(async () => {
    const { status, data } = await send<ConsultaGravada>('gravarConsulta', toBody(booking));
    if (status) onSaved(data);
  });

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !loading });
    if (!loading) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (isWayBack(event.data.action)) event.preventDefault();
    });
  }, [navigation, loading]);

  return { loading, gravarConsulta };
}
