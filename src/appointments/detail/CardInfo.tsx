import { StyleSheet, View } from 'react-native';
import { ageOf } from '../../core/helpers/dates';
import { getBeneficiarios } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { DashedRule } from '../../ui/layout/DashedRule';
import { CardStatusContainer } from '../../ui/lists';
import { getColors, useStyles } from '../../ui/theme';
import { DateColumn } from '../card/CardConsulta';
import type { Agenda } from '../types';
import { CircleName, Line } from '../views';

function formatIdade(dataNascimento: Talvez<string>) {
  const years = ageOf(dataNascimento);
  return `Paciente - ${Number.isNaN(years) ? '' : years} anos`;
}

function formatEspecialidade(especialidade: Agenda['especialidade']) {
  const servico = especialidade?.servico?.descricao;
  return `${especialidade?.descricao ?? ''} ${servico ? `(${servico})` : ''}`;
}

export function CardInfo({ agenda }: { agenda: Agenda }) {
  const styles = useStyles(getStyles);
  const { paciente } = agenda;
  const member = useSelector(getBeneficiarios)?.find(({ chaveUnica }) => chaveUnica === paciente?.chaveUnica);
  const dashes = { color: getColors().branco, thickness: 2, dashLength: 2, dashGap: 8 };
  return (
    <CardStatusContainer statusColor={agenda.status?.cor}>
      <View style={styles.row}>
        <DateColumn agenda={agenda} />
        <DashedRule vertical {...dashes} style={styles.rule} />
        <View style={styles.people}>
          <Person name={agenda.profissional?.descricao} about={formatEspecialidade(agenda.especialidade)} lines={2} />
          <DashedRule {...dashes} />
          <Person name={paciente?.nome} about={formatIdade(member?.dadosPessoais?.dataNascimento)} lines={1} />
        </View>
      </View>
    </CardStatusContainer>
  );
}

function Person({ name, about, lines }: { name?: string; about: string; lines: number }) {
  const styles = useStyles(getStyles);
  return (
    <View accessible style={styles.person}>
      <View style={styles.texts}>
        <Line strong numberOfLines={1} text={name} />
        <Line numberOfLines={lines} style={styles.about} text={about} />
      </View>
      <CircleName name={name} />
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    // Takes back the frame's padding, so that the dashes run from edge to edge.
    row: { flexDirection: 'row', marginVertical: -14, marginRight: -12, marginLeft: 3 },
    rule: { marginLeft: 10 },
    people: { flex: 1, marginHorizontal: 15, marginVertical: 10 },
    person: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 10 },
    texts: { width: '70%', gap: 2 },
    about: { fontSize: 12 },
  });
