import { ScrollView } from 'react-native';
import { SectionsSkeleton } from '../feedback/SectionsSkeleton';
import { useStyles, windowWidth } from '../theme';
import { getListStyles } from './styles';

/** Stands for the people of three contracts. */
export function Skeleton() {
  const styles = useStyles(getListStyles);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <SectionsSkeleton
        header={{ widthPercent: 45, height: 20, marginBottom: 5 }}
        row={{ width: windowWidth - 30, height: 75, borderRadius: 10 }}
      />
    </ScrollView>
  );
}
