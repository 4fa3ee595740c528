import { type ComponentRef, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { type FormValues, useFormulario } from '../../forms';
import { getHeightPercent } from '../../ui/theme';

/**
 * The form of an access screen. `topo` is the part of the window's height that stands above it, in percent. The client
 * key is the operator's unless another one is given.
 */
export function useAccessForm(idForm: string | undefined, topo: number, clientKey?: string) {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  // The login can be open in two tabs, which share what is typed.
  const params = {
    formCarregado: true,
    idForm,
    formReduxId: idForm,
    clientKey,
    topOffset: getHeightPercent(topo),
    scrollRef,
  };
  return { params, ...useFormulario(params, { shareAnswers: true }) };
}

export type AccessForm = ReturnType<typeof useAccessForm>;

/** The answers of a valid form. Null for an invalid one, which shows its errors itself. */
export async function readAnswers({ comunicador }: AccessForm): Promise<FormValues | null> {
  try {
    const { status, data } = await comunicador.validar();
    return status ? data : null;
  } catch {
    return null;
  }
}
