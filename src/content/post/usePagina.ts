import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { newDateTime } from '../../core/helpers/dates';
import { useConfig, useFetchData } from '../../core/hooks';
import { BaseApi, judgeSending } from '../../core/http';
import { type Outcome, toFailure } from '../../core/navigation/outcome';
import type { Talvez } from '../../core/types';
import { useSending } from '../../ui/hooks';
import { useCamposCooperado } from '../cooperado';
import { presenceConfirmed } from '../events/texts';
import { readEvento } from './metaDados';
import type { Post, PostComEvento } from './types';

const SUCCESS_ROUTE = 'SucessoConfirmarPresencaEvento';

function toPost(received: Talvez<Post[]>): PostComEvento | null {
  const post = received?.[0];
  return post?.metaDados?.length ? { ...post, evento: readEvento(post.metaDados) } : (post ?? null);
}

/** What the member has just been told holds until the server's next answer. */
const asConfirmed = (post: PostComEvento) => ({
  ...post,
  confirmacaoPresenca: { confirmacao: true, dataConfirmacao: newDateTime() },
});

export function usePagina(idFuncionalidade: string, postId: Talvez<string | number>) {
  const config = useConfig(idFuncionalidade);
  const cooperado = useCamposCooperado();
  const { chaveCooperado, numeroConselhoRegional } = cooperado;
  const { data, ...request } = useFetchData({
    ...config.route('detalhe'),
    subject: postId,
    payload: { postId, chaveCooperado, numeroConselhoRegional },
    formatPayloadEntrada: toPost,
  });
  const [isConfirmed, setConfirmed] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer has the last word.
  useEffect(() => setConfirmed(false), [data]);
  const { routeNames } = useNavigation().getState() ?? { routeNames: [] };

  const confirmation = useSending(async (): Promise<Outcome> => {
    const rota = config.rotasFuncionalidade?.confirmaPresenca;
    const api = new BaseApi(idFuncionalidade);
    const response = judgeSending(await api.doRequest(rota, {}, { postId, ...cooperado }));
    const inDoubt = 'Sua presença pode ter sido confirmada';
    if (!response.status) return { ...toFailure(response), inDoubt, changes: idFuncionalidade };
    setConfirmed(true);
    // Only the stack of the events has the success screen.
    const hasScreen = routeNames.some((name) => name === SUCCESS_ROUTE);
    return {
      done: presenceConfirmed,
      result: hasScreen ? { name: SUCCESS_ROUTE, closes: 'screen' } : undefined,
      changes: idFuncionalidade,
    };
  });

  return {
    ...request,
    noticia: data && isConfirmed ? asConfirmed(data) : data,
    configurado: config.configurado,
    loadingConfig: config.loadingConfigFuncionalidade,
    errorConfig: config.errorConfig,
    fetchConfig: config.fetchConfig,
    loadingConfirmarPresenca: confirmation.sending,
    doConfirmarPresenca: confirmation.send,
    textosFuncionalidade: config.textosFuncionalidade,
  };
}
