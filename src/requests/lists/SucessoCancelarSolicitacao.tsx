/*
 * Shows the success page after a cancellation. Both texts come from the route params, and nothing
 * replaces one that is missing.
 */
import { getRouteParams, type ScreenProps } from '../../core/functionalities/routeParams';
import type { Routes } from '../../core/navigation/routes';
import { SuccessPage } from '../../ui/feedback/SuccessPage';

export function SucessoCancelarSolicitacao(props: ScreenProps<Routes['SucessoCancelarSolicitacao']>) {
  const { titulo, mensagem } = getRouteParams(props);
  return <SuccessPage symbol="assignment" badge="cancel" titulo={titulo} mensagem={mensagem} />;
}
