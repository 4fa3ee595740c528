import { StyleSheet } from 'react-native';
import { asList } from '../../core/helpers/values';
import type { Beneficiario } from '../../core/member/types';
import type { Talvez } from '../../core/types';
import { useStyles } from '../../ui/theme';
import type { PacienteAgenda } from '../types';
import { Box, Line, Subtitle } from './Box';

interface BoxPacienteProps {
  paciente: Talvez<PacienteAgenda>;
  /** The member's family, in which the patient's enrolment number is looked up. */
  beneficiarios: Talvez<Beneficiario[]>;
}

export function BoxPaciente({ paciente, beneficiarios }: BoxPacienteProps) {
  const enrolled = beneficiarios?.find(
    ({ chaveUnica, dadosDoContrato }) =>
      chaveUnica === paciente?.chaveUnica && dadosDoContrato?.numeroContrato === paciente?.numeroContrato,
  );
  return (
    <>
      <Subtitle text="Paciente" />
      <Box tinted>
        <Line strong text={paciente?.nome} />
        <Line text={`Matricula: ${enrolled?.dadosDoPlano?.matricula ?? ''}`} />
      </Box>
    </>
  );
}

export function BoxContatosPaciente({ contatos }: Pick<PacienteAgenda, 'contatos'>) {
  const styles = useStyles(getStyles);
  return (
    <Box tinted style={styles.contacts}>
      <Line strong text="Contato:" />
      {asList(contatos).map(({ valor }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a contact has no id, and two may be the same
        <Line key={index} text={valor} />
      ))}
    </Box>
  );
}

const getStyles = () => StyleSheet.create({ contacts: { marginTop: 10 } });
