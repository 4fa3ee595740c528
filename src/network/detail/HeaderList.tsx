import { StyleSheet, View } from 'react-native';
import { MapaComponent } from '../../components';
import { useStackNavigation } from '../../core/navigation/routes';
import { useStyles } from '../../ui/theme';
import type { RedeRoutes } from '../routes';
import type { LocalPrestador } from './format';

/** The small map of the detail. */
export function HeaderList({ locations }: { locations: LocalPrestador[] }) {
  const styles = useStyles(getStyles);
  const navigation = useStackNavigation<RedeRoutes>();
  if (locations.length === 0) return null;
  return (
    <View style={styles.box}>
      <MapaComponent
        markers={locations}
        expandAction={() => navigation.navigate('MapaDetalhePrestador', { locations })}
      />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ box: { aspectRatio: 16 / 9, borderRadius: 10, overflow: 'hidden' } });
