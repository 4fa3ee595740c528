import { type StackScreenProps, useStackNavigation } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { SucessoComponent } from '../../ui/feedback';
import { SuccessDrawing } from '../../ui/feedback/illustrations';
import { Screen } from '../../ui/layout/Screen';
import { getCorPrimariaAplicacao } from '../../ui/theme';
import type { EventosRoutes } from './routes';

/** It stands in the place of the screen that led to it, so the way back leads to the list. */
function Sucesso(texts: { titulo: string; mensagem: string }) {
  const navigation = useStackNavigation();
  const color = useSelector(getCorPrimariaAplicacao);
  return (
    <Screen edges={['top', 'left', 'right']}>
      <SucessoComponent
        {...texts}
        imagem={<SuccessDrawing fill={color} />}
        textoBotao="CONCLUIDO"
        callback={() => navigation.isFocused() && navigation.goBack()}
      />
    </Screen>
  );
}

export const SucessoCheckInEvento = () => (
  <Sucesso titulo="Check in realizado com sucesso!" mensagem="Obrigado por realizar o check in no evento." />
);

export const SucessoConfirmarPresencaEvento = ({
  route,
}: StackScreenProps<EventosRoutes, 'SucessoConfirmarPresencaEvento'>) => (
  <Sucesso
    titulo="Presença confirmada!"
    mensagem={route.params?.mensagem || 'Obrigado por confirmar a presença no evento.'}
  />
);
