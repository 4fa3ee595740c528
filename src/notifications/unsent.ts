import { show } from '../core/alert';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { getConfigNavegacao } from '../core/functionalities/lookups';
import { namesScreen } from '../core/navigation/lazyStack';
import { findRouteAround, liesOver } from '../core/navigation/places';
import { findUnsent } from '../core/navigation/unsent';
import type { MensagemPush } from './message';

const titles = { request: 'Sair da solicitação?', form: 'Sair do formulário?' };

type Opening = Pick<MensagemPush, 'idf' | 'idr'>;

/** Whether a screen closes when a functionality opens. Surveys open on top of everything, all others in the tabs. */
function isClosedBy({ idf = EnumFuncionalidade.InBox, idr }: Opening, routeKey: string) {
  if (String(idf) === EnumFuncionalidade.TemplatePesquisa)
    return Boolean(findRouteAround(routeKey, 'TemplatePesquisaStack'));
  const { name = '' } = getConfigNavegacao(idf);
  const own = findRouteAround(routeKey, name);
  const showsAnotherScreen = own && (idr || namesScreen(own.params));
  return Boolean(showsAnotherScreen) || liesOver(routeKey, [name, 'TabInicial', 'TabInicialVisitante']);
}

/** Opens a functionality. If that closes what the member is filling in, they are asked first. */
export function unlessUnsentIsKept(opening: Opening, open: () => void) {
  const unsent = findUnsent((routeKey) => isClosedBy(opening, routeKey));
  if (!unsent) return open();
  show({
    title: titles[unsent],
    message: 'Se você abrir outra tela agora, pode perder o que já preencheu.',
    buttons: [
      { text: 'Ficar', style: 'secundarioBorda' },
      // `open` may show an alert. Without the timeout, it would close together with this one.
      { text: 'Abrir', onPress: () => setTimeout(open, 0) },
    ],
  });
}
