import type { StackScreenProps } from '../../core/navigation/routes';
import { SuccessPage } from '../../ui/feedback/SuccessPage';
import type { EventosRoutes } from './routes';

// Each stands in the place of the screen that led to it, so the way back leads to the list.

export const SucessoCheckInEvento = () => (
  <SuccessPage titulo="Check in realizado com sucesso!" mensagem="Obrigado por realizar o check in no evento." />
);

export const SucessoConfirmarPresencaEvento = ({
  route,
}: StackScreenProps<EventosRoutes, 'SucessoConfirmarPresencaEvento'>) => (
  <SuccessPage
    titulo="Presença confirmada!"
    mensagem={route.params?.mensagem || 'Obrigado por confirmar a presença no evento.'}
  />
);
