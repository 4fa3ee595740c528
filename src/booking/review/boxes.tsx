import { StyleSheet, View } from 'react-native';
import { Line, type Local, type Profissional, SmallPhoto, toAddressLines } from '../../appointments';
import { ReviewBox } from '../../appointments/views/steps';
import { getColors, useStyles } from '../../ui/theme';

export function PlaceBox({ descricao, endereco }: Local) {
  if (!descricao && !endereco) return null;
  const [district, street] = toAddressLines(endereco);
  return (
    <ReviewBox>
      <Line strong text={descricao} />
      <Line text={district} />
      <Line text={street} />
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
        <SmallPhoto uri={urlFoto} style={styles.photo} />
      </View>
    </ReviewBox>
  );
}

const getStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    lines: { flex: 1, gap: 3 },
    photo: { borderWidth: 2, borderColor: getColors().branco },
  });
