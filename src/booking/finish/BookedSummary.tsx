import { getTextos, Line } from '../../appointments';
import { SummaryBox, SummaryRow, SummaryTime } from '../../appointments/views/steps';
import { useSelector } from '../../core/store';

export function BookedSummary({ teleconsulta }: { teleconsulta: boolean }) {
  const { data, fluxoAlterarReponsavelAtendimento } = useSelector((state) => state.minhasConsultas);
  const tipoProfissional = useSelector(getTextos)?.textoTipoProfissional || 'Médico';
  const { paciente, profissional, agenda, numeroProtocolo } = data;
  const { nome, telefone } = fluxoAlterarReponsavelAtendimento.responsavelAtendimento;
  const servico = profissional?.especialidade?.servico?.descricao;
  return (
    <SummaryBox>
      <SummaryRow label="Paciente:" value={paciente?.nome} detail={paciente?.telefone} />
      {teleconsulta && <SummaryRow label="Responsável:" value={nome} detail={telefone} />}
      <SummaryRow label={`${tipoProfissional}:`} value={profissional?.nome}>
        <Line numberOfLines={servico ? 1 : 2} text={profissional?.especialidade?.descricao} />
        <Line numberOfLines={1} text={servico} />
        <Line text={profissional?.conselho} />
      </SummaryRow>
      <SummaryTime dataHora={agenda?.dataHora} inPerson={!teleconsulta} />
      <SummaryRow label="Protocolo:" value={numeroProtocolo} />
    </SummaryBox>
  );
}
