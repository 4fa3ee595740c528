import { show } from '../core/alert';
import { getCurrentRoute, getRootState } from '../core/navigation/service';

const WIZARDS = ['TemplateSolicitacaoStack', 'TemplateSolicitacaoWithoutLoginStack'];

function isFillingInRequest() {
  const top = getRootState()?.routes.at(-1);
  return WIZARDS.includes(top?.name ?? '') && getCurrentRoute()?.name !== 'EncerramentoSolicitacao';
}

/** Opening a functionality closes the request wizard, and what is typed there goes with it. */
export function unlessRequestIsKept(open: () => void) {
  if (!isFillingInRequest()) return open();
  show({
    title: 'Sair da solicitação?',
    message: 'Se você abrir a notificação agora, pode perder o que já preencheu.',
    buttons: [
      { text: 'Ficar', style: 'secundarioBorda' },
      // A refusal's alert would be closed together with this one.
      { text: 'Abrir', onPress: () => setTimeout(open, 0) },
    ],
  });
}
