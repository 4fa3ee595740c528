import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ItemAction, SeparatorListItem } from '../../../ui/lists';
import { HeaderList } from '../../../ui/lists/HeaderList';
import { getColors, useStyles } from '../../../ui/theme';
import { open, useAddress } from '../useAddress';
import { sections } from './sections';
import { Toolbar } from './Toolbar';

/** Every component of the kit in every state. Each section has its own address. */
export function KitPage() {
  const styles = useStyles(getStyles);
  const [, name] = useAddress();
  const section = sections.find((candidate) => candidate.name === name);
  return (
    <SafeAreaView style={styles.screen}>
      <Toolbar />
      {section ? <Section key={section.name} load={section.load} /> : <SectionList />}
    </SafeAreaView>
  );
}

function Section({ load }: { load: () => ComponentType }) {
  const [Content] = useState(load);
  return <Content />;
}

function SectionList() {
  const styles = useStyles(getStyles);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <HeaderList nomeFuncionalidade="Componentes" />
      {sections.map(({ name, title }) => (
        <View key={name}>
          <SeparatorListItem />
          <ItemAction onPress={() => open('kit', name)}>{title}</ItemAction>
        </View>
      ))}
    </ScrollView>
  );
}

const getStyles = () =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: getColors().branco }, content: { padding: 15 } });
