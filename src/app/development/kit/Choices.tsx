import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FilterPill } from '../../../ui/filters';
import { useStyles } from '../../../ui/theme';

interface ChoicesProps<Name extends string> {
  names: readonly Name[];
  chosen: Name;
  onChoose: (name: Name) => void;
}

/** Buttons to choose which state of a full-screen component is shown. */
export function Choices<Name extends string>({ names, chosen, onChoose }: ChoicesProps<Name>) {
  const styles = useStyles(getStyles);
  return (
    <ScrollView horizontal style={styles.bar} contentContainerStyle={styles.content}>
      {names.map((name) => (
        <FilterPill key={name} title={name} active={name === chosen} onPress={() => onChoose(name)} />
      ))}
    </ScrollView>
  );
}

/** The states of components that fill a screen, one at a time. */
export function States<Name extends string>({ states }: { states: Record<Name, ComponentType> }) {
  const names = Object.keys(states) as Name[];
  const [name, setName] = useState(names[0]);
  const State: ComponentType = states[name];
  return (
    <View style={{ flex: 1 }}>
      <Choices names={names} chosen={name} onChoose={setName} />
      <View key={name} style={{ flex: 1 }}>
        <State />
      </View>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    bar: { flexGrow: 0, flexShrink: 0 },
    content: { gap: 8, paddingHorizontal: 10, paddingVertical: 8 },
  });
