import { useEffect, useMemo, useState } from 'react';
import { Platform, View } from 'react-native';
import { useKeyboardRoom } from '../../src/platform/keyboard/KeyboardRoom';
import { useForm } from '../store';
import type { FormBuilderParams } from '../types';
import { LoadingOpacity, useColors } from '../ui';
import { createController } from './controller';
import { FormField } from './FormField';
import { FormGroup, isSameOutline } from './FormGroup';

/** At each keystroke a browser lays out a whole flex column again; in a block it does so only for the changed field. */
const column = Platform.select<object>({ web: { display: 'block' } });

/** The form as the member fills it in. */
export function FormPage({ params }: { params: FormBuilderParams & { formReduxId: string } }) {
  const { formReduxId: idForm, scrollRef, paddingVerticalContainer } = params;
  const { light } = useColors(idForm);
  const isBusy = useForm(idForm, (form) => form?.carregando ?? false);
  const entries = useForm(idForm, (form) => form?.components, isSameOutline);
  const errors = useForm(idForm, (form) => form?.errors);
  const auth = useForm(idForm, (form) => form?.auth ?? null);
  const controller = useMemo(() => createController(idForm, scrollRef), [idForm, scrollRef]);

  useKeyboardRoom(scrollRef);

  const [earlierErrors] = useState(errors);
  useEffect(() => {
    if (errors?.[0] && errors !== earlierErrors) controller.show(errors[0].component);
  }, [errors, earlierErrors, controller]);

  const props = { idForm, auth, controller };
  return (
    <View style={[column, { paddingVertical: paddingVerticalContainer ?? 10, backgroundColor: light }]}>
      {entries?.map(({ key, type }, index) =>
        type === 'group' ? (
          <FormGroup key={key} index={index} {...props} />
        ) : (
          <FormField key={key} fieldKey={key} {...props} />
        ),
      )}
      {isBusy && <LoadingOpacity idForm={idForm} />}
    </View>
  );
}
