import { show, showAlert } from '../core/alert';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { getConfigNavegacao } from '../core/functionalities/lookups';
import { findDetailRoute } from '../core/functionalities/open';
import { namesScreen } from '../core/navigation/lazyStack';
import { findRouteAround, liesOver } from '../core/navigation/places';
import { findUnsent } from '../core/navigation/unsent';
import { store } from '../core/store';
import type { MensagemPush } from './message';

const titles = { request: 'Sair da solicitação?', form: 'Sair do formulário?', rating: 'Sair do formulário?' };

interface Opening extends Pick<MensagemPush, 'idf' | 'idr'> {
  /** The screen of the functionality that opens, if it isn't the one for the record. */
  screen?: string;
}

/** Whether a screen closes when a functionality opens. Surveys open on top of everything, all others in the tabs. */
function isClosedBy({ idf = EnumFuncionalidade.InBox, idr, screen }: Opening, routeKey: string) {
  if (String(idf) === EnumFuncionalidade.TemplatePesquisa)
    return Boolean(findRouteAround(routeKey, 'TemplatePesquisaStack'));
  const { id, name = '' } = getConfigNavegacao(idf);
  const opened = screen ?? findDetailRoute(id, idr);
  const own = findRouteAround(routeKey, name);
  // Without a screen to open, the stack may return to its first one: see `lazyStack`.
  const returns = own && !opened && (idr || namesScreen(own.params));
  return Boolean(returns) || liesOver(routeKey, [name, opened ?? '', 'TabInicial', 'TabInicialVisitante']);
}

/** Opens a functionality. If that closes what the member is filling in, they are asked first. */
export function unlessUnsentIsKept(opening: Opening, open: () => void) {
  const unsent = findUnsent((routeKey) => isClosedBy(opening, routeKey));
  if (!unsent) return open();
  const question = {
    title: titles[unsent],
    message: 'Se você abrir outra tela agora, pode perder o que já preencheu.',
    buttons: [
      { text: 'Ficar', style: 'secundarioBorda' as const },
      // `open` may show an alert. Without the timeout, it would close together with this one.
      { text: 'Abrir', onPress: () => setTimeout(open, 0) },
    ],
  };
  // `show` would wait until the call's last screens have closed.
  if (unsent === 'rating') store.dispatch(showAlert(question));
  else show(question);
}
