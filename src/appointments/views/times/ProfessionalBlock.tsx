import { StyleSheet, View } from 'react-native';
import type { Talvez } from '../../../core/types';
import { applyAlpha, getColors, useStyles } from '../../../ui/theme';
import type { Agenda } from '../../types';
import { Line } from '../Box';
import { Photo } from '../BoxInfoDoctor';

export interface Professional extends Pick<Agenda, 'especialidade'> {
  nome?: string;
  conselho?: Talvez<string>;
  localAtendimento?: Talvez<{ descricao?: string }>;
  urlFoto?: Talvez<string>;
}

/** The head of a professional's page. */
export function ProfessionalBlock({ profissional }: { profissional: Professional }) {
  const styles = useStyles(getStyles);
  const { nome, conselho, especialidade, localAtendimento, urlFoto } = profissional;
  const servico = especialidade?.servico?.descricao;
  return (
    <View style={styles.block}>
      <View style={styles.left}>
        <Line strong text={nome} style={styles.name} />
        <Line strong numberOfLines={servico ? 1 : 2} text={especialidade?.descricao} />
        <Line strong numberOfLines={1} text={servico} />
        <Line text={localAtendimento?.descricao} style={styles.place} />
      </View>
      <View style={styles.right}>
        <Photo uri={urlFoto} />
        <Line text={conselho} style={styles.council} />
      </View>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    block: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingHorizontal: 15,
      paddingVertical: 20,
      borderBottomWidth: 1,
      borderBottomColor: applyAlpha(getColors().preto00, 10),
    },
    left: { width: '70%', gap: 4 },
    right: { maxWidth: '30%', alignItems: 'center', gap: 6 },
    name: { fontSize: 20 },
    place: { fontSize: 12 },
    council: { fontSize: 10, textAlign: 'center' },
  });
