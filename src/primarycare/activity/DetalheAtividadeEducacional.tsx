import { useReplace } from '../../core/navigation/useReplace';
import type { APSRoutes, APSScreenProps } from '../routes';
import { ActivityScreen } from './ActivityScreen';
import { educationalButton } from './button';
import { toFormularioParams } from './params';
import { useAtividade } from './useAtividade';

export function DetalheAtividadeEducacional({ route }: APSScreenProps<'DetalheAtividadeEducacional'>) {
  const request = useAtividade(route.params.idAtividade);
  const replace = useReplace<APSRoutes>();
  return (
    <ActivityScreen
      title="Atividade"
      request={request}
      button={request.data && educationalButton(request.data)}
      onPress={(atividade) => replace('FormularioAtividade', toFormularioParams(atividade))}
      pagina={{ idRegistro: request.data?.tipoAtividade?.idConteudoOrientacao }}
    />
  );
}
