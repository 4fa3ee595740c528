import { StyleSheet, View } from 'react-native';
import { MapaComponent } from '../../components';
import { useStackNavigation } from '../../core/navigation/routes';
import { useStyles } from '../../ui/theme';
import type { PrestadorNoMapa } from '../provider/position';
import type { RedeRoutes } from '../routes';

export const MAP_HEIGHT = 150;

/** The small map above the results. */
export function HeaderList({ locations }: { locations: PrestadorNoMapa[] }) {
  const styles = useStyles(getStyles);
  const navigation = useStackNavigation<RedeRoutes>();
  const expand = () => navigation.navigate('MapaPrestador', { prestadores: locations });
  return (
    <View style={styles.box}>
      {locations.length > 0 && (
        <MapaComponent markers={locations} requestLocationPermission={false} expandAction={expand} />
      )}
    </View>
  );
}

const getStyles = () => StyleSheet.create({ box: { height: MAP_HEIGHT } });
