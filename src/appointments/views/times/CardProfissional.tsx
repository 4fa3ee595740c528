import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Talvez } from '../../../core/types';
import { useStyles } from '../../../ui/theme';
import { Line } from '../Box';
import { SmallPhoto } from '../BoxInfoDoctor';
import { ChoiceCard } from '../ChoiceCard';
import { type FreeTime, TimePills, type TimesProps } from './TimePills';

const NARROW = 375;

interface CardProfissionalProps<Time> extends TimesProps<Time> {
  nome?: string;
  conselho?: Talvez<string>;
  especialidade?: string;
  local?: Talvez<string>;
  urlFoto?: Talvez<string>;
  alerta?: Talvez<string>;
  onPressCard: () => void;
}

export function CardProfissional<Time extends FreeTime>(props: CardProfissionalProps<Time>) {
  const { nome, conselho, especialidade, local, urlFoto, alerta, day, startOf, onPressPill, onPressCard } = props;
  const styles = useStyles(getStyles);
  const horarios = props.horarios ?? [];
  const shown = useWindowDimensions().width <= NARROW ? 7 : 9;

  const summary = (
    <>
      <View style={styles.row}>
        <View style={styles.column}>
          <Line strong text={nome} />
          <Line text={especialidade} />
          <Line text={conselho} style={styles.small} />
        </View>
        <SmallPhoto uri={urlFoto} />
      </View>
      <Line text={local} style={[styles.small, styles.place]} />
    </>
  );
  return (
    <ChoiceCard summary={summary} alerta={alerta} onPress={onPressCard}>
      <TimePills
        horarios={horarios.slice(0, shown)}
        day={day}
        startOf={startOf}
        onPressPill={onPressPill}
        more={{ count: horarios.length - shown, onPress: onPressCard }}
        style={styles.times}
      />
    </ChoiceCard>
  );
}

const getStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    column: { flex: 1, gap: 2 },
    small: { fontSize: 11 },
    place: { marginTop: 6 },
    times: { marginTop: 12 },
  });
