import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { allForms } from '../../../../services/data/forms';
import { ItemAction, SeparatorListItem } from '../../../ui/lists';
import { HeaderList } from '../../../ui/lists/HeaderList';
import { getColors, useStyles } from '../../../ui/theme';
import { Toolbar } from '../kit/Toolbar';
import { open, useAddress } from '../useAddress';
import { SampleForm } from './SampleForm';

/** The forms of the local services, to fill, correct and send. Each has its own address. */
export function FormsPage() {
  const styles = useStyles(getStyles);
  const [, id] = useAddress();
  const form = allForms.find((candidate) => candidate.id === id);
  return (
    <SafeAreaView style={styles.screen}>
      <Toolbar />
      {form ? <SampleForm key={form.id} form={form} /> : <FormList />}
    </SafeAreaView>
  );
}

function FormList() {
  const styles = useStyles(getStyles);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <HeaderList nomeFuncionalidade="Formulários" />
      {allForms.map(({ id, nome }) => (
        <View key={id}>
          <SeparatorListItem />
          <ItemAction onPress={() => open('formularios', id)}>{nome}</ItemAction>
        </View>
      ))}
    </ScrollView>
  );
}

const getStyles = () =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: getColors().branco }, content: { padding: 15 } });
