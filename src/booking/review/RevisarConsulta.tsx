import { gravarNovaConsulta, isRecording, Line, useConfigConsultas } from '../../appointments';
import {
  ReviewBox,
  ReviewContact,
  ReviewDateTime,
  ReviewPatient,
  ReviewRow,
  ReviewScreen,
  ReviewSection,
} from '../../appointments/views/steps';
import { getChaveUnica } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import { useWorkerSending } from '../../ui/hooks';
import { PlaceBox, ProfessionalBox } from './boxes';
import { isInPerson, isTeleconsultaForAnother, toRequest } from './request';

export function RevisarConsulta() {
  const { textosFuncionalidade: textos, rotasFuncionalidade, parametrosFuncionalidade } = useConfigConsultas();
  const consulta = useSelector((state) => state.minhasConsultas.novaConsulta);
  const member = useSelector(getChaveUnica);
  const { sending, remetente, send } = useWorkerSending(isRecording);
  const { descricao, servico } = consulta.especialidade;

  const confirm = () => {
    const asksResponsible = Boolean(parametrosFuncionalidade?.utilizaFluxoIndicacaoResponsavel);
    send(
      gravarNovaConsulta({
        remetente,
        body: toRequest(consulta),
        rota: rotasFuncionalidade?.gravarConsulta,
        fluxoAlteracaoResponsavel: asksResponsible && isTeleconsultaForAnother(consulta, member),
      }),
    );
  };
  return (
    <ReviewScreen
      title="Revisar agenda"
      subtitle={textos?.textoInformativoConfirmarConsulta}
      button={textos?.labelBotaoConfimarAgendamento}
      loading={sending}
      onConfirm={confirm}
    >
      <ReviewSection title="Dados da agenda">
        <ReviewRow>
          <ReviewBox half>
            <Line strong text={consulta.tipoAgenda.descricao} />
          </ReviewBox>
          <ReviewBox half>
            <Line strong numberOfLines={servico.descricao ? 1 : 2} text={descricao} />
            <Line numberOfLines={1} text={servico.descricao} />
          </ReviewBox>
        </ReviewRow>
        <ReviewDateTime dataHora={consulta.agenda.dataHora} inPerson={isInPerson(consulta)} />
        {isInPerson(consulta) && <PlaceBox {...consulta.local} />}
      </ReviewSection>
      <ReviewSection title={textos?.textoTipoProfissional || 'Médico'}>
        <ProfessionalBox {...consulta.profissional} />
      </ReviewSection>
      <ReviewSection title="Paciente">
        <ReviewPatient {...consulta.paciente} />
        <ReviewContact dadosContato={consulta.dadosContato} />
      </ReviewSection>
    </ReviewScreen>
  );
}
