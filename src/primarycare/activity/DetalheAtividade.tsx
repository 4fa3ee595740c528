import { useSelector } from '../../core/store';
import { getTextos } from '../config';
import type { APSScreenProps } from '../routes';
import { ActivityScreen } from './ActivityScreen';
import { activityButton } from './button';
import { useActivityAction } from './useActivityAction';
import { useAtividade } from './useAtividade';

export function DetalheAtividade({ route }: APSScreenProps<'DetalheAtividade'>) {
  const textos = useSelector(getTextos);
  const request = useAtividade(route.params.idAtividade);
  const act = useActivityAction();

  return (
    <ActivityScreen
      title="Detalhe atividade"
      request={request}
      button={request.data && activityButton(request.data, textos)}
      onPress={(atividade) => act(atividade, request.isStale)}
      pagina={{ idRegistro: request.data?.tipoAtividade?.idConteudoOrientacao, exibeDataPublicacao: false }}
    />
  );
}
