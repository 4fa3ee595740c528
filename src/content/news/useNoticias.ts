import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { newDateTime } from '../../core/helpers/dates';
import { toNumber } from '../../core/helpers/values';
import { useRenewal, useWhenStale } from '../../core/hooks/stale';
import { BaseApi, isUnavailable, judgeLoad } from '../../core/http';
import { useSelector } from '../../core/store';
import type { ResponseApi, Talvez } from '../../core/types';
import { useSingleRun } from '../../ui/hooks';
import type { Post } from '../post/types';
import { getConfigDataNoticias, getPostId } from './selectors';

interface Noticias {
  posts: Post[];
  destaque?: Post;
}

const nothing: Noticias = { posts: [] };

const countPosts = ({ posts, destaque } = nothing) => posts.length + (destaque ? 1 : 0);

/**
 * The first post marked as a highlight moves from the list to the place above it. A page may repeat posts, since newer
 * ones push them down.
 */
function append({ posts, destaque }: Noticias, page: Post[]): Noticias {
  const chosen = destaque ?? page.find((post) => post.destaque === 1);
  const shown = new Set([...posts, ...(chosen ? [chosen] : [])].map(({ id }) => id));
  return { destaque: chosen, posts: [...posts, ...page.filter(({ id }) => !shown.has(id))] };
}

/**
 * The news, page by page and one request at a time. `fetchData` loads the next page, or the one that failed. A renewal
 * loads all pages that are shown, which also stay if a further one fails.
 */
export function useNoticias() {
  const config = useSelector(getConfigDataNoticias);
  const postTipoId = useSelector(getPostId);
  const rota = config?.rotas?.lista;
  const numItens = toNumber(config?.parametros?.numItemLista, undefined);
  const [noticias, setNoticias] = useState<Noticias>();
  const [error, setError] = useState<ResponseApi | null>(null);
  const offset = useRef(0);
  const isComplete = useRef(false);

  async function fetchPosts(part: { offset: number; numItens: unknown }) {
    const api = new BaseApi(EnumFuncionalidade.Noticias);
    const payload = { postTipoId, ...part };
    const answer = await api.doRequest<{ data?: Talvez<Post[]> }>(rota, {}, payload);
    const { response } = judgeLoad(answer, true);
    if (!response.status) return { error: response };
    return { page: Array.isArray(response.data.data) ? response.data.data : [] };
  }

  async function loadPage(): Promise<void> {
    setError(null);
    const from = offset.current;
    const { page, error: failure } = await fetchPosts({ offset: from, numItens });
    // A renewal has brought fewer posts meanwhile, so another page is next.
    if (offset.current !== from) return loadPage();
    if (!page) return setError(failure);
    isComplete.current = page.length === 0;
    offset.current += numItens || page.length;
    setNoticias((shown = nothing) => append(shown, page));
  }
  const { running, run } = useSingleRun(loadPage);
  const fetchData = () => {
    if (!isComplete.current) void run();
  };

  const [staleSince, setStaleSince] = useState<number | null>(null);
  useWhenStale(EnumFuncionalidade.Noticias, () => noticias && setStaleSince(newDateTime()));
  const isRenewing = useRenewal(staleSince, async () => {
    const shown = offset.current;
    const count = countPosts(noticias);
    let renewed = nothing;
    let received = 0;
    let isEnd = false;
    // Some servers send fewer posts than were asked for, and more when asked again.
    while (!isEnd && (received === 0 || received < count)) {
      const part = { offset: received, numItens: shown || numItens };
      const { page, error: failure } = await fetchPosts(part);
      // If no server has answered, or another page has come meanwhile, this is repeated.
      if (isUnavailable(failure) || offset.current !== shown) return;
      // After a refusal the list stays.
      if (!page) return setStaleSince(null);
      renewed = append(renewed, page);
      received += page.length;
      isEnd = page.length === 0;
    }
    setStaleSince(null);
    isComplete.current = isEnd;
    offset.current = received;
    setError(null);
    setNoticias(renewed);
  });

  const hasRoute = Boolean(rota);
  const begin = useEffectEvent(() => !noticias && !error && fetchData());
  useEffect(() => {
    if (hasRoute) begin();
  }, [hasRoute]);

  return {
    data: noticias,
    loading: !noticias && !error,
    isRenewing,
    loadingMore: running,
    error: noticias ? null : error,
    hasFailedMore: Boolean(noticias && error),
    missingRoute: !hasRoute,
    fetchData,
  };
}
