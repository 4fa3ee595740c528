import { Image, StyleSheet, View } from 'react-native';
import { Line, type Local, type Profissional } from '../../appointments';
import { ReviewBox } from '../../appointments/views/steps';
import { getColors, useStyles } from '../../ui/theme';

const joined = (...parts: unknown[]) => parts.filter(Boolean).join(', ');

export function PlaceBox({ descricao, endereco }: Local) {
  if (!descricao && !endereco) return null;
  return (
    <ReviewBox>
      <Line strong text={descricao} />
      <Line text={joined(endereco?.cidade, endereco?.bairro)} />
      <Line text={joined(endereco?.endereco, endereco?.numero)} />
    </ReviewBox>
  );
}

export function ProfessionalBox({ nome, conselho, localAtendimento, urlFoto }: Profissional) {
  const styles = useStyles(getStyles);
  return (
    <ReviewBox>
      <View style={styles.row}>
        <View style={styles.lines}>
          <Line strong text={nome} />
          <Line text={conselho} />
          <Line text={localAtendimento?.descricao} />
        </View>
        {urlFoto ? <Image aria-hidden source={{ uri: urlFoto }} style={styles.photo} /> : null}
      </View>
    </ReviewBox>
  );
}

const getStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    lines: { flex: 1, gap: 3 },
    photo: { width: 35, height: 35, borderRadius: 17.5, borderWidth: 2, borderColor: getColors().branco },
  });
