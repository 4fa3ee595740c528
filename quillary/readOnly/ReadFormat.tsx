/*
 * Picks how one filled field is drawn from its type. Uploads and single checkboxes have their own
 * components, and the other readable types go through the `formats` table, which gives the lines
 * of text that `LinesReadFormat` puts under the label.
 */
import { StyleSheet, View } from 'react-native';
import type { Field } from '../types';
import { IconChecked, IconDelete, Sans, useColors } from '../ui';
import { Block } from './Block';
import { type Format, formats } from './formats';
import type { ReadFormatProps } from './types';
import { UploadReadFormat } from './UploadReadFormat';

/** A filled field as text. Nothing for a password, nor for a type that has no text. */
export function ReadFormat(props: ReadFormatProps) {
  const { component } = props;
  // These two types are `undefined` in `formats`, so without the checks before the lookup they
  // would draw nothing.
  if (component.type === 'file') return <UploadReadFormat {...props} />;
  if (component.type === 'checkbox-single') return <CheckboxSingleReadFormat {...props} />;
  const format = formats.get(component.type);
  return format ? <LinesReadFormat component={component} format={format} /> : null;
}

function LinesReadFormat({ component, format }: { component: Field; format: Format }) {
  // The affixes are separate texts beside the line, so an empty number with the suffix "kg" reads
  // "-" followed by "kg".
  const { prefix, suffix } = format.affixed ? component : { prefix: '', suffix: '' };
  return (
    <Block label={component.label}>
      {format.lines(component).map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines hold no state, and two may be alike
        <View key={index} style={styles.line}>
          {!!prefix && <Sans style={styles.affix}>{prefix}</Sans>}
          <Sans style={[styles.value, format.justified && styles.justified]}>{line}</Sans>
          {!!suffix && <Sans style={styles.affix}>{suffix}</Sans>}
        </View>
      ))}
    </Block>
  );
}

function CheckboxSingleReadFormat({ component: { label, data }, idForm }: ReadFormatProps) {
  const { success, error } = useColors(idForm);
  // Goes by truthiness: `true` or a filled text is ticked, while `false`, 0, '' and missing data
  // are not.
  const isTicked = Boolean(data?.currentValue);
  return (
    <Block label={label}>
      <View style={styles.line}>
        <View accessible role="img" aria-label={isTicked ? 'Marcado' : 'Não marcado'} style={styles.mark}>
          {isTicked ? (
            <IconChecked width={16} height={16} fill={success} />
          ) : (
            <IconDelete width={22} height={22} fill={error} />
          )}
        </View>
        <Sans style={[styles.value, styles.justified]}>{data?.textValue}</Sans>
      </View>
    </Block>
  );
}

/**
 * The fixed width of `mark` lets the text start at the same place beside the 16 wide tick and the
 * 22 wide cross.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 5 },
  value: { flex: 1, fontSize: 14 },
  affix: { fontSize: 14 },
  justified: { textAlign: 'justify' },
  mark: { width: 22, height: 20, alignItems: 'center', justifyContent: 'center' },
});
