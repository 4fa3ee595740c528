/*
 * Draws the whole form from the store: a notice if the form needs a newer version, then groups and
 * single fields in order, and a loading layer while it is busy. One controller is shared by all
 * the fields and also shows the field that needs attention. The page follows the outline of the
 * form rather than its values, so typing is left to the fields to redraw.
 */
import { useEffect, useMemo, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useKeyboardRoom } from '../../src/platform/keyboard/KeyboardRoom';
import { flatFields, isKnownType } from '../events';
import { useForm } from '../store';
import type { FormBuilderParams, FormState } from '../types';
import { LoadingOpacity, useColors, VersionNotice } from '../ui';
import { validate } from '../validation';
import { createController } from './controller';
import { FormField } from './FormField';
import { FormGroup, isSameOutline } from './FormGroup';

/** At each keystroke a browser lays out a whole flex column again; in a block it does so only for the changed field. */
const column = Platform.select<object>({ web: { display: 'block' } });

/** Whether the form can't be sent because it asks for something that only a newer version can show. */
const needsNewerVersion = (form?: FormState) =>
  form !== undefined &&
  flatFields(form.components).some((field) => !isKnownType(field) && validate(field, form) !== false);

/** The form as the member fills it in. */
export function FormPage({ params }: { params: FormBuilderParams & { formReduxId: string } }) {
  const { formReduxId: idForm, scrollRef, paddingVerticalContainer } = params;
  const { light } = useColors(idForm);
  const isBusy = useForm(idForm, (form) => form?.carregando ?? false);
  // Compared by outline, so this list can hold old values after typing. Use only the key, type and
  // position of its entries here; fields and groups read their current records themselves.
  const entries = useForm(idForm, (form) => form?.components, isSameOutline);
  const attention = useForm(idForm, (form) => form?.attention);
  const isOutdated = useForm(idForm, needsNewerVersion);
  const auth = useForm(idForm, (form) => form?.auth ?? null);
  // The controller keeps the registered views, the pending scroll and the count of entries, so it
  // must outlive a redraw. A new one each time would also defeat the `memo` of the fields, which
  // receive it as a prop.
  const controller = useMemo(() => createController(idForm, scrollRef), [idForm, scrollRef]);

  useKeyboardRoom(scrollRef);

  // Remembers the request for attention that was there when the page opened, so an old one doesn't
  // scroll a page that is opened again. The comparison is by identity: a new object leads to its
  // field even if that field was shown before.
  const [earlier] = useState(attention);
  useEffect(() => {
    if (attention && attention !== earlier) controller.show(attention.component);
  }, [attention, earlier, controller]);

  const props = { idForm, auth, controller };
  return (
    <View style={[column, { paddingVertical: paddingVerticalContainer ?? 10, backgroundColor: light }]}>
      {isOutdated && (
        <View style={styles.notice}>
          <VersionNotice
            idForm={idForm}
            text="Este formulário tem um campo obrigatório que precisa de uma versão mais nova do aplicativo. Por favor, atualize o seu aplicativo antes de preencher."
          />
        </View>
      )}
      {entries?.map(({ key, type }, index) =>
        type === 'group' ? (
          <FormGroup key={key} index={index} {...props} />
        ) : (
          <FormField key={key} fieldKey={key} {...props} />
        ),
      )}
      {isBusy && <LoadingOpacity idForm={idForm} scrollRef={scrollRef} />}
    </View>
  );
}

const styles = StyleSheet.create({ notice: { marginHorizontal: 15 } });
