import { type ComponentRef, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { type FormValues, useFormulario } from '../../forms';
import { getHeightPercent } from '../../ui/theme';

/**
 * The form of an access screen. `topo` is the height of the content above the form, in percent of the window. By
 * default the client key is the operator's.
 */
export function useAccessForm(idForm: string | undefined, topo: number, clientKey?: string) {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  // The login can be open in two tabs, which show the same answers.
  const params = {
    formCarregado: true,
    isAccess: true,
    idForm,
    formReduxId: idForm,
    clientKey,
    topOffset: getHeightPercent(topo),
    scrollRef,
  };
  return { params, ...useFormulario(params, { shareAnswers: true }) };
}

export type AccessForm = ReturnType<typeof useAccessForm>;

/** The answers, or null if the form is invalid. It then shows its errors itself. */
export async function readAnswers({ comunicador }: AccessForm): Promise<FormValues | null> {
  try {
    const { status, data } = await comunicador.validar();
    return status ? data : null;
  } catch {
    return null;
  }
}
