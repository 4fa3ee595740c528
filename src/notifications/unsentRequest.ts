import { show } from '../core/alert';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { isSomethingUnsent } from '../core/navigation/unsent';

/**
 * Opening a functionality closes the request wizard and discards what was typed there, so the member is asked first.
 * Surveys open on top of the wizard, so for them there is no question.
 */
export function unlessRequestIsKept(idFuncionalidade: string | number | undefined, open: () => void) {
  if (!isSomethingUnsent('request') || String(idFuncionalidade) === EnumFuncionalidade.TemplatePesquisa) return open();
  show({
    title: 'Sair da solicitação?',
    message: 'Se você abrir outra tela agora, pode perder o que já preencheu.',
    buttons: [
      { text: 'Ficar', style: 'secundarioBorda' },
      // `open` may show an alert. Without the timeout, it would close together with this one.
      { text: 'Abrir', onPress: () => setTimeout(open, 0) },
    ],
  });
}
