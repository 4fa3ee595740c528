/*
 * Draws a file question as a button that opens a panel. `usePanel` does the work with the files:
 * it gets the stored answer, the settings and `onChange`, and gives back the opener, the text
 * about the count and the panel to draw. Validation runs here just to find out whether the title
 * needs its mark.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useTextSize } from '../../../src/platform/text/size';
import { usePanel } from '../../fields/file/usePanel';
import type { FormBuilderParams, ValidateSettings } from '../../types';
import { IconAttachFile, Sans } from '../../ui';
import { type StepError, validateComponent } from '../questions';
import { Frame } from './Frame';
import { shadesOf } from './shades';
import type { WidgetProps } from './types';

/**
 * The plain `error` flag of the other widgets is replaced by a `StepError`, which also carries the
 * message for the `Frame`.
 */
interface UploadProps extends Omit<WidgetProps, 'error'>, Pick<FormBuilderParams, 'auth' | 'enviroment'> {
  validateConfig?: ValidateSettings;
  error: StepError;
  onChange(docs: unknown[]): void;
}

export function Upload({ validateConfig: validate, auth, enviroment, onChange, error, ...widget }: UploadProps) {
  const { title, primaryColor, errorColor, currentValue } = widget;
  // `enviroment` may be null in the form's parameters; it is passed on as undefined then.
  const settings = { auth, enviroment: enviroment ?? undefined, primaryColor, validate };
  const { open, countText, panel } = usePanel({ ...settings, currentValue, onChange });
  const { accent, tint, text } = shadesOf(error.error ? errorColor : primaryColor);
  // Shows the mark for a required field if the question can't be left without a file.
  const isRequired = validateComponent({ key: '', type: 'file', validate }).error;
  // The panel stands beside the `Frame`, not in it. `useTextSize` is a hook although it is called
  // within the markup, so no early return may come before it. Its result is rounded up to whole
  // lines: 1.3 allows the title 2 lines. A required "Foto" reads "Foto *"; without a title the
  // mark stands alone.
  return (
    <>
      <Frame {...widget} error={error.error} message={error.message} errorLine="below">
        <TouchableOpacity
          accessibilityRole="button"
          onPress={open}
          style={[styles.box, { backgroundColor: tint, borderBottomColor: accent }]}
        >
          <View style={styles.texts}>
            <Text
              numberOfLines={Math.ceil(useTextSize())}
              style={[countText ? styles.smallTitle : styles.title, { color: text }]}
            >
              {[title, isRequired && '*'].filter(Boolean).join(' ')}
            </Text>
            {countText && <Sans style={styles.count}>{countText}</Sans>}
          </View>
          <IconAttachFile fill={accent} />
        </TouchableOpacity>
      </Frame>
      {panel}
    </>
  );
}

/**
 * Once there is a count, the title shrinks from 16 to 12 to make room for it below.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 15,
    borderBottomWidth: 2,
    borderRadius: 4,
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 16 },
  smallTitle: { fontSize: 12 },
  count: { fontSize: 14 },
});
