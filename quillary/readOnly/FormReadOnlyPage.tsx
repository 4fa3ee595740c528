/*
 * Turns the stored form into groups of labels and values, drawn one under the other with a line
 * between them. The state is read by id, optionally refilled with one record's answers, then cut
 * down to visible groups, whose fields go to `ReadFormat`. Colours come from the form's state as
 * well, through the same id.
 */
import { StyleSheet, View } from 'react-native';
import { isHidden } from '../rules';
import { useForm } from '../store';
import type { FormBuilderParams } from '../types';
import { Sans, useColors } from '../ui';
import { buildGroups, type Group, setLocalComponents } from './groups';
import { ReadFormat } from './ReadFormat';

interface FormReadOnlyPageProps {
  params: FormBuilderParams & { formReduxId: string };
}

/**
 * A filled form as text. With `dataLocal` the answers come from `formData`, and only the fields from the form's state.
 */
export function FormReadOnlyPage({ params }: FormReadOnlyPageProps) {
  const { formReduxId: idForm, auth, enviroment, docsViewerConfig } = params;
  const state = useForm(idForm, (form) => form);
  const { line } = useColors(idForm);
  // Stands after both hooks, since React needs them to run in the same order on each render, with
  // or without a state.
  if (!state) return null;

  // The rules below then read this record's answers too, while `variables`, `json` and `formData`
  // still come from the state.
  const form = params.dataLocal
    ? { ...state, components: setLocalComponents(state.components, params.formData) }
    : state;
  const groups = buildGroups(form, params.quantidadeComponents);
  // Compared by identity below, which works because `filter` passes on the same group objects.
  const last = groups.at(-1);
  const shared = { idForm, auth, enviroment, docsViewerConfig };
  return (
    <View style={styles.page}>
      {groups
        .filter((group) => !isHidden(group, form))
        .map((group) => (
          <View key={group.key} style={[styles.group, group !== last && [styles.parted, { borderBottomColor: line }]]}>
            {!group.hideLabel && <Header group={group} idForm={idForm} />}
            {group.components.map((field) => (
              <ReadFormat key={field.key} component={field} {...shared} />
            ))}
          </View>
        ))}
    </View>
  );
}

function Header({ group, idForm }: { group: Group; idForm: string }) {
  const { text } = useColors(idForm);
  if (!group.label && !group.description) return null;
  return (
    <View>
      <Sans font="SemiBold" accessibilityRole="header" style={styles.title}>
        {group.label}
      </Sans>
      {!!group.description && <Sans style={[styles.description, { color: text.help }]}>{group.description}</Sans>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%' },
  group: { gap: 12, marginHorizontal: 15, paddingVertical: 15 },
  parted: { borderBottomWidth: 1 },
  title: { fontSize: 16 },
  description: { marginTop: 2, fontSize: 11 },
});
