import { show } from '../../core/alert';
import { useConfig, useFetchData } from '../../core/hooks';
import { BaseApi } from '../../core/http';
import { useStackNavigation } from '../../core/navigation/routes';
import { useReplace } from '../../core/navigation/useReplace';
import type { Talvez } from '../../core/types';
import { useIsMounted, useSingleRun } from '../../ui/hooks';
import { useCamposCooperado } from '../cooperado';
import type { EventosRoutes } from '../events/routes';
import { DATA_EVENTO, getValorMetaDado, LOCAL_EVENTO } from './metaDados';
import type { Post, PostComEvento } from './types';

const SUCCESS_ROUTE = 'SucessoConfirmarPresencaEvento';

function toPost(received: Talvez<Post[]>): PostComEvento | null {
  const post = received?.[0];
  if (!post?.metaDados?.length) return post ?? null;
  const { metaDados } = post;
  const evento = { local: getValorMetaDado(metaDados, LOCAL_EVENTO), data: getValorMetaDado(metaDados, DATA_EVENTO) };
  return { ...post, evento };
}

/** Puts the success screen in the page's place. Where the stack has none, the reloaded post tells. */
function useShowConfirmed(reload: () => Promise<void>) {
  const navigation = useStackNavigation();
  const replace = useReplace<EventosRoutes>();
  const isMounted = useIsMounted();

  return () => {
    if (!isMounted()) return;
    const { routeNames } = navigation.getState();
    if (!routeNames.some((name: string) => name === SUCCESS_ROUTE)) return reload();
    replace(SUCCESS_ROUTE);
  };
}

export function usePagina(idFuncionalidade: string, postId: Talvez<string | number>) {
  const config = useConfig(idFuncionalidade);
  const cooperado = useCamposCooperado();
  const { chaveCooperado, numeroConselhoRegional } = cooperado;
  const { data, refresh, ...request } = useFetchData({
    ...config.route('detalhe'),
    subject: postId,
    payload: { postId, chaveCooperado, numeroConselhoRegional },
    formatPayloadEntrada: toPost,
  });
  const showConfirmed = useShowConfirmed(refresh);

  const confirmation = useSingleRun(async () => {
    const rota = config.rotasFuncionalidade?.confirmaPresenca;
    const response = await new BaseApi(idFuncionalidade).doRequest(rota, {}, { postId, ...cooperado });
    if (response.status) await showConfirmed();
    else show({ title: 'Atenção', message: response.message });
  });

  return {
    ...request,
    noticia: data,
    configurado: config.configurado,
    loadingConfig: config.loadingConfigFuncionalidade,
    errorConfig: config.errorConfig,
    fetchConfig: config.fetchConfig,
    loadingConfirmarPresenca: confirmation.running,
    doConfirmarPresenca: confirmation.run,
    textosFuncionalidade: config.textosFuncionalidade,
  };
}
