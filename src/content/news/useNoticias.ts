import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi } from '../../core/http';
import { useSelector } from '../../core/store';
import type { ResponseApi, Talvez } from '../../core/types';
import { useSingleRun } from '../../ui/hooks';
import type { Post } from '../post/types';
import { getConfigDataNoticias, getPostId } from './selectors';

interface Noticias {
  posts: Post[];
  destaque?: Post;
}

const END = -1;

/** The first post marked as a highlight moves from the list to the place above it. */
function append({ posts, destaque }: Noticias, page: Post[]): Noticias {
  const chosen = destaque ?? page.find((post) => post.destaque === 1);
  return { destaque: chosen, posts: [...posts, ...page.filter((post) => post !== chosen)] };
}

/** The news, page by page and one request at a time. `fetchData` loads the next page, or the one that failed. */
export function useNoticias() {
  const config = useSelector(getConfigDataNoticias);
  const postTipoId = useSelector(getPostId);
  const rota = config?.rotas?.lista;
  const numItens = config?.parametros?.numItemLista;
  const [noticias, setNoticias] = useState<Noticias>();
  const [error, setError] = useState<ResponseApi | null>(null);
  const offset = useRef(0);

  const { running, run } = useSingleRun(async () => {
    setError(null);
    const api = new BaseApi(EnumFuncionalidade.Noticias);
    const payload = { postTipoId, numItens, offset: offset.current };
    const response = await api.doRequest<{ status?: boolean; data?: Talvez<Post[]> }>(rota, {}, payload);
    if (!response.status || response.data.status === false) return setError(response);
    const page = Array.isArray(response.data.data) ? response.data.data : [];
    offset.current = page.length === 0 ? END : offset.current + (Number(numItens) || page.length);
    setNoticias((shown = { posts: [] }) => append(shown, page));
  });
  const fetchData = () => {
    if (offset.current !== END) void run();
  };

  const hasRoute = Boolean(rota);
  const begin = useEffectEvent(() => !noticias && !error && fetchData());
  useEffect(() => {
    if (hasRoute) begin();
  }, [hasRoute]);

  return {
    data: noticias,
    loading: !noticias && !error,
    loadingMore: running,
    error,
    missingRoute: !hasRoute,
    fetchData,
  };
}
