/*
 * Shows why a survey can't be opened. A status found in the closed table gets a page with its own
 * symbol and texts, whose button leaves the survey. Any other status gets the general error view
 * with the caller's callback, which is how a load can be tried again.
 */
import { SucessoComponent, setErrorComponent } from '../../components';
import { mensagensPadrao } from '../../core/messages';
import { useSelector } from '../../core/store';
import type { ResponseApi } from '../../core/types';
import { Illustration } from '../../ui/feedback';
import type { SymbolName } from '../../ui/icons';
import { getCorPrimariaAplicacao } from '../../ui/theme';
import { usePesquisa } from './usePesquisa';

/** The status of a survey with a step that this version of the application can't show. */
export const UPGRADE_REQUIRED = 426;

/** Why a survey takes no answers, by the status of the server's answer. */
const closed: Record<string, { badge: SymbolName; titulo: string; mensagem: string } | undefined> = {
  403: {
    badge: 'schedule',
    titulo: 'Pesquisa Expirada',
    mensagem: 'Desculpe, mas a pesquisa que você tentou acessar não está mais disponível.',
  },
  409: {
    badge: 'check_circle',
    titulo: 'Pesquisa já respondida',
    mensagem: 'Tudo certo por aqui. Você já respondeu esta pesquisa e não precisa fazer mais nada.',
  },
  [UPGRADE_REQUIRED]: {
    badge: 'download',
    titulo: mensagensPadrao.tituloVersaoAntiga,
    mensagem: mensagensPadrao.mensagemVersaoAntiga,
  },
};

/**
 * The callback serves only the general error view: a retry is not offered for 403, 409 or 426.
 * Both hooks run before the early return, so their order stays the same when the status changes.
 */
export function ErrorTemplatePesquisa({ error, callback }: { error: ResponseApi; callback: () => void }) {
  const { resetNavigation } = usePesquisa();
  const color = useSelector(getCorPrimariaAplicacao);
  const reason = closed[String(error.statusCode)];
  if (!reason) return setErrorComponent({ ...error, callback });
  return (
    <SucessoComponent
      imagem={<Illustration symbol="assignment" badge={reason.badge} fill={color} />}
      titulo={reason.titulo}
      mensagem={reason.mensagem}
      textoBotao="FECHAR PÁGINA"
      callback={resetNavigation}
    />
  );
}
