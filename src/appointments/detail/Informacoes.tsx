import { StyleSheet, View } from 'react-native';
import { ProtocoloComponent } from '../../components';
import { useRedrawOnReturn } from '../../core/hooks/returns';
import { getBeneficiarios } from '../../core/member/slice';
import { useStackNavigation } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { useStyles } from '../../ui/theme';
import type { ConsultasRoutes } from '../routes';
import { isStatusEncerrado, tempoRestanteArredondado } from '../rules';
import { isDoTipo } from '../types';
import { BoxConsultaPresencial, BoxContatosPaciente, BoxInfoDoctor, BoxPaciente } from '../views';
import { Subtitle } from '../views/Box';
import { Actions, type ActionsProps } from './Actions';
import { BoxTeleconsulta } from './BoxTeleconsulta';

export type InformacoesProps = ActionsProps;

export function Informacoes(props: InformacoesProps) {
  const styles = useStyles(getStyles);
  useRedrawOnReturn();
  const navigation = useStackNavigation<ConsultasRoutes>();
  const beneficiarios = useSelector(getBeneficiarios);
  const { agenda, isMeeting } = props;
  const open = !isStatusEncerrado(agenda.status);

  return (
    <View style={styles.page}>
      {open && <Actions {...props} />}
      {isDoTipo(agenda, 'Consulta presencial') && (
        <BoxConsultaPresencial
          local={agenda.localAtendimento}
          tempo={open ? tempoRestanteArredondado(agenda.dataHora) : undefined}
          onOpenMap={(params) => navigation.navigate('MapaLocalAtendimento', params)}
        />
      )}
      {isDoTipo(agenda, 'Teleconsulta') && <BoxTeleconsulta agenda={agenda} isMeeting={isMeeting} />}
      {Boolean(agenda.numeroProtocolo) && (
        <View style={styles.protocol}>
          <ProtocoloComponent protocolo={agenda.numeroProtocolo} />
        </View>
      )}
      <BoxPaciente paciente={agenda.paciente} beneficiarios={beneficiarios} />
      <BoxContatosPaciente contatos={agenda.paciente?.contatos} />
      <Subtitle text="Profissional" />
      <BoxInfoDoctor profissional={agenda.profissional} especialidade={agenda.especialidade} />
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({ page: { paddingHorizontal: 15, paddingBottom: 15 }, protocol: { marginTop: 15 } });
