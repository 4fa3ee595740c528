import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseShimmer } from '../feedback/BaseShimmer';
import { mensagensPadrao } from '../feedback/messages';
import { getColors, useStyles, windowWidth } from '../theme';

const groups = ['a', 'b', 'c'];
const blocks = ['1', '2', '3'];

/** Stands for a list while its first data loads. */
export function ListComponentSkeleton() {
  const styles = useStyles(getStyles);
  return (
    <ScrollView style={styles.container}>
      <View accessible accessibilityRole="progressbar" accessibilityLabel={mensagensPadrao.carregando}>
        <BaseShimmer height={35} marginTop={20} />
        {groups.map((group) => (
          <View key={group}>
            <BaseShimmer height={25} marginTop={20} />
            {blocks.map((block) => (
              <BaseShimmer key={block} width={windowWidth - 30} height={90} borderRadius={10} marginTop={10} />
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const getStyles = () => StyleSheet.create({ container: { marginHorizontal: 15, backgroundColor: getColors().branco } });
