import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';

export const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
      // Notícias
      '0': {
        rotas: calls('cms', { lista: '/noticias/lista', detalhe: '/posts/detalhe' }),
        parametros: {
          numItemLista: 10,
          postTipoId: 1,
          textos: {
            tituloDestaque: 'Em destaque',
            tituloVazio: 'Nenhuma notícia',
            textoVazio: 'Volte em breve: publicamos toda semana.',
          },
        },
      },
      // Manuais e revistas
      '18': {
        rotas: calls('cmsPublicacao', { lista: '/lista', detalhe: '/detalhe' }),
        parametros: {
          quantidadeItensLista: 4,
          tituloErro: 'Nada por aqui',
          textoErro: 'Quando houver novidades, elas aparecem nesta tela.',
        },
      },
    },
  },
  brisalva: {
    dashBoard: [{ id: '0', key: 'noticias', nome: 'Novidades', label: 'Novidades', icone: 'Dash_noticias' }],
    funcionalidades: {
      '0': {
        rotas: calls('cms', { lista: '/noticias/lista', detalhe: '/posts/detalhe' }),
        parametros: { numItemLista: 3, postTipoId: 1 },
      },
    },
  },
};
