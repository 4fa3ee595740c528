import type { Member } from '../../data/members.ts';
import { calls } from '../../helpers/calls.ts';
import { hub, Refusal } from '../../server/route.ts';

export interface Post {
  id: number;
  titulo: string;
  /** 1 standard, 2 gallery, 3 audio, 4 video. */
  formato: 1 | 2 | 3 | 4;
  /** "yyyy-MM-dd HH:mm:ss"; the detail has it as `data`. */
  data_publicacao?: string;
  conteudo?: string;
  foto_principal_url?: string;
  categorias_nomes?: string[];
  autor?: string;
  destaque?: number;
  galeria_fotos?: {
    id_foto: number;
    url: string;
    largura: number | string;
    altura: number | string;
    descricao: string;
  }[];
  galeria_arquivos?: { nome_original: string; url: string; tamanho?: string }[];
  video?: { video_url?: string; embed?: string };
  podcast?: { url: string };
  /** "data_evento" and "endereco" make an event. */
  metaDados?: { chave: string; valor: string }[];
  /** When every member confirmed their attendance, in epoch milliseconds. */
  confirmedAt?: number;
}

/** What a `postTipoId` stands for. It has further types, or posts, or neither. */
export interface PostType {
  id: number;
  nome: string;
  types?: PostType[];
  posts?: Post[];
}

/** The `rotas` of a functionality that lists types and posts, and opens a post. */
export const postCalls = calls('cms', { lista: '/posts/lista', detalhe: '/posts/detalhe' });

const withDescendants = (type: PostType): PostType[] => [type, ...(type.types ?? []).flatMap(withDescendants)];

/** All operators' content, and who has confirmed their attendance. Ids are unique within an operator. */
export function postStore() {
  const types: Record<string, PostType[]> = {};
  const confirmations = new Map<string, number>();
  const attendance = (member: Member, post: Post) => `${member.operator}/${member.cpf}/${post.id}`;

  return {
    add(operator: string, ...roots: PostType[]) {
      types[operator] = [...(types[operator] ?? []), ...roots.flatMap(withDescendants)];
    },
    type(operator: string, id: string | number): PostType {
      const found = types[operator]?.find((type) => String(type.id) === String(id));
      if (!found) throw new Refusal(404, 'Este conteúdo não existe mais.');
      return found;
    },
    find: (operator: string, id: string | number): Post | undefined =>
      types[operator]?.flatMap(({ posts = [] }) => posts).find((post) => String(post.id) === String(id)),
    confirm: (member: Member, post: Post) => void confirmations.set(attendance(member, post), Date.now()),
    confirmedAt: (member: Member | undefined, post: Post) =>
      member && (confirmations.get(attendance(member, post)) ?? post.confirmedAt),
    forgetConfirmations: () => confirmations.clear(),
  };
}

export type PostStore = ReturnType<typeof postStore>;

function pageOf(posts: Post[], { numItens = 20, offset }: { numItens?: string | number; offset: number }) {
  if (!Number.isInteger(offset) || offset < 0)
    throw new Refusal(400, 'O campo "offset" deve ser um inteiro a partir de 0.');
  return posts.slice(offset, offset + Number(numItens)).map((post) => {
    const { id, titulo, formato, data_publicacao, foto_principal_url, categorias_nomes, destaque, metaDados } = post;
    return { id, titulo, formato, data_publicacao, foto_principal_url, categorias_nomes, destaque, metaDados };
  });
}

const page = { postTipoId: 'id', 'numItens?': 'id', offset: 'number' } as const;

export const postRoutes = (store: PostStore) => [
  hub({
    urlBase: 'cms',
    path: '/noticias/lista',
    body: page,
    handle: ({ operator, payload }) => ({
      status: true,
      data: pageOf(store.type(operator.key, payload.postTipoId).posts ?? [], payload),
    }),
  }),
  hub({
    urlBase: 'cms',
    path: '/posts/lista',
    body: page,
    handle: ({ operator, payload }) => {
      const { types, posts } = store.type(operator.key, payload.postTipoId);
      const post_tipo = types?.map(({ id, nome }) => ({ id_cms_post_tipo: id, nome, chave: `tipo-${id}` }));
      return { status: true, data: { post_tipo, publicacoes: posts && pageOf(posts, payload) } };
    },
  }),
  hub({
    urlBase: 'cms',
    path: '/posts/detalhe',
    body: { postId: 'id', 'chaveCooperado?': 'id', 'numeroConselhoRegional?': 'id' },
    handle: ({ operator, member, payload }) => {
      const found = store.find(operator.key, payload.postId);
      if (!found) return { status: true, data: [] };
      const { data_publicacao, destaque, confirmedAt, ...post } = found;
      const dataConfirmacao = store.confirmedAt(member, found);
      const confirmacaoPresenca = { confirmacao: dataConfirmacao !== undefined, dataConfirmacao };
      return { status: true, data: [{ ...post, data: data_publicacao, confirmacaoPresenca }] };
    },
  }),
];
