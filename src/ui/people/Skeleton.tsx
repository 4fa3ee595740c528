import { ScrollView, View } from 'react-native';
import { BaseShimmer, mensagensPadrao } from '../feedback';
import { useStyles, windowWidth } from '../theme';
import { getListStyles } from './styles';

const groups = ['a', 'b', 'c'];
const rows = ['1', '2', '3'];

/** Stands for the people of three contracts. */
export function Skeleton() {
  const styles = useStyles(getListStyles);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View accessible accessibilityRole="progressbar" accessibilityLabel={mensagensPadrao.carregando}>
        {groups.map((group) => (
          <View key={group}>
            <BaseShimmer widthPercent={45} height={20} marginTop={20} marginBottom={5} />
            {rows.map((row) => (
              <BaseShimmer key={row} width={windowWidth - 30} height={75} borderRadius={10} marginTop={10} />
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}
