import { ScrollView, StyleSheet } from 'react-native';
import { FilterPill } from '../../../ui/filters';
import { useStyles } from '../../../ui/theme';

interface ChoicesProps<Name extends string> {
  names: readonly Name[];
  chosen: Name;
  onChoose: (name: Name) => void;
}

/** Which state of a component that fills the screen is shown. */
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

const getStyles = () =>
  StyleSheet.create({
    bar: { flexGrow: 0, flexShrink: 0 },
    content: { gap: 8, paddingHorizontal: 10, paddingVertical: 8 },
  });
