import type { StackScreenProps } from '../../core/navigation/routes';
import { SuccessPage } from '../../ui/feedback/SuccessPage';
import type { EventosRoutes } from './routes';
import { checkedIn, presenceConfirmed } from './texts';

// Each stands in the place of the screen that led to it, so the way back leads to the list.

export const SucessoCheckInEvento = () => <SuccessPage titulo={checkedIn.title} mensagem={checkedIn.message} />;

export const SucessoConfirmarPresencaEvento = ({
  route,
}: StackScreenProps<EventosRoutes, 'SucessoConfirmarPresencaEvento'>) => (
  <SuccessPage titulo={presenceConfirmed.title} mensagem={route.params?.mensagem || presenceConfirmed.message} />
);
