import { StyleSheet, View } from 'react-native';
import { useAlert } from '../../core/alert';
import { useSelector } from '../../core/store';
import { Touch } from '../../ui/button';
import { useStyles } from '../../ui/theme';
import { getListaAcreditacoes } from '../state';
import { filterAcreditacoes } from './acreditacoes';
import { Legenda, SELO_SIZE, Selo } from './Selo';

/** A provider's badges. A touch on one explains it. */
export function AcreditacoesComponent({ acreditacoes }: { acreditacoes: string }) {
  const styles = useStyles(getStyles);
  const alert = useAlert();
  const legendas = filterAcreditacoes(useSelector(getListaAcreditacoes), acreditacoes);
  if (legendas.length === 0) return null;
  return (
    <View style={styles.row}>
      {legendas.map((legenda) => (
        <Touch
          key={legenda.codigo}
          accessibilityLabel={legenda.resumo || 'Acreditação'}
          hitSlop={(44 - SELO_SIZE) / 2}
          onPress={() => alert.show({ title: legenda.resumo, component: <Legenda {...legenda} /> })}
        >
          <Selo icone={legenda.icone} />
        </Touch>
      ))}
    </View>
  );
}

const getStyles = () => StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 } });
