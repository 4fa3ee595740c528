import type { StackScreenProps } from '../../core/navigation/routes';
import { ClosingPage } from '../ClosingPage';
import type { TemplateSolicitacaoRoutes } from './routes';

/** The sent answers and their template are gone by now, so the texts come with the route. */
export const EncerramentoSolicitacao = ({
  route,
}: StackScreenProps<TemplateSolicitacaoRoutes, 'EncerramentoSolicitacao'>) => <ClosingPage {...route.params} />;
