import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '../helpers/device';
import { Sans, useColors } from '../ui';
import { Description } from './Messages';
import type { FieldProps } from './types';

type Labelled = Pick<FieldProps, 'component' | 'required'>;

/**
 * What a screen reader says for a field. It begins with what the box shows, so that who controls the phone by voice can
 * read it out.
 */
export const spokenLabel = ({ component: { label }, required }: Labelled, shown?: string) =>
  [[label, shown].filter(Boolean).join(': '), required && 'obrigatório'].filter(Boolean).join(', ');

/** What stands in the box of a field. The blank keeps the asterisk from standing in a line of its own. */
export const boxTitle = ({ component: { label }, required }: Labelled) =>
  [label, required && '*'].filter(Boolean).join('\u00a0');

/** The title and description of a field without a box, above its content. */
export function TitledField({ children, ...props }: FieldProps & { children: ReactNode }) {
  const { component, idForm, required } = props;
  const { textTitle } = useColors(idForm);
  return (
    <View style={styles.field}>
      {!component.hideLabel && (
        <Sans
          ref={props.spokenRef}
          font={isIOS ? 'SemiBold' : 'Bold'}
          accessibilityLabel={spokenLabel(props)}
          style={[styles.title, { color: textTitle }]}
        >
          {`${component.label ?? ''} ${required ? '* ' : ''}`}
        </Sans>
      )}
      <Description {...props} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: 15, marginVertical: 10 },
  title: { fontSize: 16 },
});
