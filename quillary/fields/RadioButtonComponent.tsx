/*
 * Lets the member choose one option, from a list that may still have to be loaded.
 * `useRadioOptions` gives the options, the loading status and a way to load again. ChoiceList
 * draws the options once there are some; until then NoList shows the state of the loading. A press
 * passes the whole option to `onChange`.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { checkValue } from '../helpers/path';
import { ErrorComponent, useColors } from '../ui';
import { ChoiceList, NoOptions } from './ChoiceList';
import { ErrorRow, useAlertLifetime } from './Messages';
import { TitledField } from './TitledField';
import type { ChoiceFieldProps } from './types';
import { useRadioOptions } from './useRadioOptions';

/** One option out of a list. */
export function RadioButtonComponent(props: ChoiceFieldProps) {
  const { component, onChange, removeAlert } = props;
  const { options, status, load } = useRadioOptions(props);
  // The form holds the whole option, but options are matched by their value alone.
  const chosen = checkValue(component.data?.currentValue, 'value', null);
  // No AlertRow is drawn here, and that is what otherwise starts the timer, so the field starts it
  // itself.
  useAlertLifetime(component, removeAlert);
  // Options win over the status, so a spinner or an error appears only while there is nothing to
  // choose from.
  return (
    <TitledField {...props}>
      {options && options.length > 0 ? (
        <ChoiceList
          {...props}
          options={options}
          role="radio"
          isChosen={({ value }) => value === chosen}
          mark={(isChosen) => <Circle {...props} chosen={isChosen} />}
          onChoose={onChange}
        />
      ) : (
        <NoList {...props} hasList={Boolean(options)} status={status} load={load} />
      )}
      <ErrorRow {...props} />
    </TitledField>
  );
}

type NoListProps = ChoiceFieldProps &
  Pick<ReturnType<typeof useRadioOptions>, 'status' | 'load'> & { hasList: boolean };

function NoList({ idForm, status, load, hasList }: NoListProps) {
  const { primary } = useColors(idForm);
  if (status === 'loading')
    return <ActivityIndicator color={primary} accessibilityLabel="Carregando" style={styles.loading} />;
  if (status === 'failed') return <ErrorComponent idForm={idForm} callback={load} />;
  // A list that is there but empty shows nothing; the notice is for a list that is missing
  // altogether.
  return hasList ? null : <NoOptions idForm={idForm} />;
}

/**
 * A disabled circle is grey even when chosen, and then the dot alone tells it apart.
 */
function Circle({ idForm, disabled, chosen }: ChoiceFieldProps & { chosen: boolean }) {
  const { primary, dark40 } = useColors(idForm);
  const color = chosen && !disabled ? primary : dark40;
  return (
    <View style={[styles.circle, { borderColor: color }]}>
      {chosen && <View style={[styles.dot, { backgroundColor: color }]} />}
    </View>
  );
}

/**
 * Each radius is half the width, which makes the shapes round. Inside the border 18 of the 20 are
 * left, so the dot of 14 has a gap of 2 around it.
 */
const styles = StyleSheet.create({
  loading: { minHeight: 44 },
  circle: { width: 20, height: 20, borderRadius: 10, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 14, height: 14, borderRadius: 7 },
});
