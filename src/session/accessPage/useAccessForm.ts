import { type ComponentRef, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { getClientKeyFormuilder } from '../../core/config';
import { useSelector } from '../../core/store';
import { countScreens, type FormValues, useFormulario } from '../../forms';
import { getHeightPercent } from '../../ui/theme';

/** The form of an access screen. `topo` is the part of the window's height that stands above it, in percent. */
export function useAccessForm(idForm: string | undefined, topo: number) {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const clientKey = useSelector(getClientKeyFormuilder);
  const params = { formCarregado: true, idForm, clientKey, topOffset: getHeightPercent(topo), scrollRef };
  return { params, ...useFormulario(params) };
}

export type AccessForm = ReturnType<typeof useAccessForm>;

/** The answers of a valid form. Of another one nothing: it shows by itself what is wrong. */
export async function readAnswers({ comunicador }: AccessForm): Promise<FormValues | null> {
  try {
    const { status, data } = await comunicador.validar();
    return status ? data : null;
  } catch {
    return null;
  }
}

/** For forms that ask for a password: what was typed leaves the memory with the last screen that shows it. */
export function useForgetAnswers({ comunicador }: AccessForm) {
  useEffect(
    () => () => {
      if (countScreens(comunicador.params) === 0) comunicador.clearForm();
    },
    [comunicador],
  );
}
