import { Line } from '../../appointments';
import {
  ReviewBox,
  ReviewContact,
  ReviewDateTime,
  ReviewPatient,
  ReviewScreen,
  ReviewSection,
} from '../../appointments/views/steps';
import { useSelector } from '../../core/store';
import { getTextos } from '../config';
import { type Agendamento, getPaciente, getPayloadAgendamento } from '../slice';
import { isInPerson, isRemote } from './kind';
import { useGravarConsulta } from './useGravarConsulta';

function labelOf(booking: Agendamento) {
  if (isRemote(booking)) return 'Teleconsulta';
  if (isInPerson(booking)) return 'Consulta presencial';
}

/** A chosen option is shown by its label. */
function toReadable(answer: unknown): unknown {
  if (Array.isArray(answer)) return answer.map(toReadable).join(', ');
  return answer instanceof Object && 'label' in answer ? answer.label : answer;
}

export function ConfirmaConsulta() {
  const textos = useSelector(getTextos);
  const booking = useSelector(getPayloadAgendamento);
  const paciente = useSelector(getPaciente);
  const { loading, gravarConsulta } = useGravarConsulta();
  const contato = Object.entries(booking.dadosContato ?? {}).map(([key, answer]) => [key, toReadable(answer)]);

  return (
    <ReviewScreen
      title={textos.tituloTelaConfirmarConsulta}
      headerTitle="Confirmar consulta"
      subtitle={textos.subtituloTelaConfirmarConsulta}
      button={textos.textoBotaoTelaConfirmarConsulta}
      loading={loading}
      onConfirm={gravarConsulta}
    >
      <ReviewSection title="Tipo da consulta">
        <ReviewBox>
          <Line strong text={labelOf(booking)} />
        </ReviewBox>
        <ReviewDateTime dataHora={booking.dataHora} inPerson={isInPerson(booking)} />
      </ReviewSection>
      <ReviewSection title="Paciente">
        <ReviewPatient
          nome={paciente?.dadosPessoais?.nome}
          matricula={paciente?.dadosDoPlano?.matricula}
          tipoBeneficiario={paciente?.dadosDoPlano?.tipoUsuario?.descricao}
        />
        <ReviewContact dadosContato={Object.fromEntries(contato)} />
      </ReviewSection>
    </ReviewScreen>
  );
}
