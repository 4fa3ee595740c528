import { StyleSheet, View } from 'react-native';
import { Sans } from '../../components';
import { getColors, useStyles } from '../../ui/theme';
import { joinParts } from '../provider/texts';
import type { PrestadorDetalhe } from '../provider/types';

/** Names the provider that the list below is about. */
export function BoxInfoPrestador({ detalhe }: { detalhe: PrestadorDetalhe }) {
  const styles = useStyles(getStyles);
  const place = joinParts(' - ', joinParts(', ', detalhe.bairro, detalhe.nome_cidade), detalhe.uf_estado);
  return (
    <View style={styles.box}>
      <Sans font="Bold" numberOfLines={2} style={styles.name}>
        {detalhe.nome_prestador}
      </Sans>
      {Boolean(place) && <Sans style={styles.place}>{place}</Sans>}
    </View>
  );
}

const getStyles = () => {
  const { cinzaF6, cinza55 } = getColors();
  return StyleSheet.create({
    box: { gap: 3, marginHorizontal: 15, marginBottom: 15, padding: 15, borderRadius: 10, backgroundColor: cinzaF6 },
    name: { fontSize: 15 },
    place: { fontSize: 13, color: cinza55 },
  });
};
