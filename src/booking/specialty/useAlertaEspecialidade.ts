import type { Talvez } from '../../core/types';
import { useQuestion } from '../../ui/hooks';

/** Goes on at once, or, from a specialty with a notice, once the member has read it. */
export function useAlertaEspecialidade() {
  const show = useQuestion();
  return ({ descricao, alerta }: { descricao?: string; alerta?: Talvez<string> }, next: () => void) => {
    if (!alerta) return next();
    show({ title: descricao, message: alerta, buttons: [{ text: 'Entendi', style: 'link', onPress: next }] });
  };
}
