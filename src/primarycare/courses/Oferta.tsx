import { StyleSheet, View } from 'react-native';
import { Button } from '../../components';
import { useStyles } from '../../ui/theme';
import { Fact } from './parts';
import type { DadosTurma } from './types';

/** How long a class takes and how many places it has left. They may be fewer than none. */
export function DuracaoEVagas({ turma }: { turma: DadosTurma }) {
  const hours = turma.curso?.cargaHorariaEmHoras ?? undefined;
  const places = turma.quantidadeMaximaParticipantes ?? undefined;
  return (
    <>
      {hours !== undefined && <Fact label="Duração" value={`${hours}h`} />}
      {places !== undefined && (
        <Fact label="Vagas dispon." suffix={places} value={`${places - (turma.quantidadeParticipantes ?? 0)}/`} />
      )}
    </>
  );
}

/** At the right end of a row. Whether a class can be joined is for the server to say. */
export function ButtonInscrever({ onPress }: { onPress: () => void }) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.place}>
      <Button style={styles.button} onPress={() => onPress()}>
        INSCREVER
      </Button>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({ place: { minWidth: 120, marginLeft: 'auto' }, button: { paddingHorizontal: 5 } });
