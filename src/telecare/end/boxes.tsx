import { StyleSheet, View } from 'react-native';
import type { Agenda } from '../../appointments/types';
import { SummaryBox, SummaryRow, SummaryTime } from '../../appointments/views/steps';
import type { IdMeeting } from '../../calls/meeting';
import { getTextoTipoProfissional } from '../../calls/texts';
import { LoadingOpacity } from '../../components';
import { useLogin } from '../../core/member/useLogin';
import { useSelector } from '../../core/store';
import { useStyles } from '../../ui/theme';
import { useFetchMeetingData } from '../panel';

export function BoxProntoAtendimento({ idMeeting }: { idMeeting?: IdMeeting }) {
  const styles = useStyles(getStyles);
  const { loading, data } = useFetchMeetingData(idMeeting);
  if (loading)
    return (
      <View style={styles.room}>
        <LoadingOpacity carregando />
      </View>
    );
  return (
    <SummaryBox>
      <SummaryRow always label="Paciente:" value={data?.paciente?.nome} detail={data?.paciente?.telefone} />
      <SummaryRow label="Especialidade:" value={data?.especialidade?.descricao} />
      <SummaryRow always label="Protocolo:" value={data?.ocorrencia?.protocolo} />
    </SummaryBox>
  );
}

export function BoxConsultaEletiva({
  agenda: { paciente, profissional, especialidade, dataHora },
}: {
  agenda: Agenda;
}) {
  const word = useSelector(getTextoTipoProfissional) || 'Médico';
  const beneficiario = useLogin().getDadosBeneficiario(paciente?.chaveUnica, paciente?.numeroContrato);
  return (
    <SummaryBox>
      <SummaryRow always label="Paciente:" value={paciente?.nome} detail={beneficiario?.dadosDoPlano?.matricula} />
      <SummaryRow always label={`${word}:`} value={profissional?.descricao} detail={especialidade?.descricao} />
      <SummaryTime dataHora={dataHora} inPerson={false} />
    </SummaryBox>
  );
}

const getStyles = () => StyleSheet.create({ room: { height: 150 } });
