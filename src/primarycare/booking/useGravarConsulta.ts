import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { Outcome } from '../../core/navigation/outcome';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useSending } from '../../ui/hooks';
import { post, toProgrammeFailure } from '../send';
import { type Agendamento, getPayloadAgendamento } from '../slice';
import type { Codigo } from '../types';
import { chosenPlaceOf, isInPerson } from './kind';

/** The answer of `gravarConsulta`. */
export interface ConsultaGravada {
  agenda?: Talvez<{ dataHora?: Talvez<string> }>;
  paciente?: Talvez<{ nome?: Talvez<string>; telefone?: Talvez<string> }>;
  numeroProtocolo?: Talvez<Codigo>;
}

/** The possible first steps of a booking, depending on the operator's settings and on granted permissions. */
const firstSteps = [
  'SelecaoTipoAtendimento',
  'RequestPermissions',
  'ValidarDados',
  'LocalAtendimento',
  'ListaProfissionais',
];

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
