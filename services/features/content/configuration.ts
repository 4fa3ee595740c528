/*
 * Configures the content features of two operators: which entries the dashboard shows, which calls
 * each feature makes, and its parameters. The call tables grow step by step, from reading posts to
 * confirming and then to checking in, and a feature takes the smallest one that covers it.
 * `postTipoId` ties a feature to a type of post; events take theirs from the constant that the
 * post store is also filled with, so the two can't drift apart.
 */
import { calls } from '../../helpers/calls.ts';
import { entry, memberEntry } from '../../helpers/entry.ts';
import type { Configuration } from '../../server/configuration.ts';
import { EVENTS_TYPE } from './events.ts';
import { postCalls } from './posts.ts';

/**
 * The benefits feature, '502', uses this table too, so a change here isn't limited to events. The
 * path has to stay equal to that of the confirmation route in attendance.ts.
 */
const pageCalls = { ...postCalls, ...calls('cms', { confirmaPresenca: '/eventos/confirmaPresenca' }) };
/**
 * Only feature '505' gets the check-in call, for both operators. Its path is repeated in
 * attendance.ts and has to change there too.
 */
const eventCalls = { ...pageCalls, ...calls('cms', { checkin: '/eventos/checkin' }) };
/**
 * Magazines are called under a base of their own, `cmsPublicacao`, not under `cms` like the other
 * content.
 */
const magazineCalls = calls('cmsPublicacao', { lista: '/lista', detalhe: '/detalhe' });

/**
 * The first argument of a dashboard entry is the key of a block in `funcionalidades`, so the two
 * have to change together. The reverse doesn't hold: Zelumar configures '0' and '18' without an
 * entry in this list. Brisalva has neither entry nor block for '504', and leaves out most texts
 * and limits. The limit on a list has a different name by feature: `numItemLista` for news,
 * `numMaxItemLista` for benefits, information and events, `quantidadeItensLista` for magazines.
 */
export const configuration: Configuration = {
  zelumar: {
    aplicacao: {
      declaracaoDestaqueDocumentos: {
        tituloDeclaracaoQRCode: 'Leitura de código QR',
        textoDeclaracaoQRCode:
          'A câmera lê o código do evento para registrar a sua presença. Nenhuma imagem é guardada ou enviada.',
      },
    },
    dashBoard: [
      entry('502', 'beneficios', 'Benefícios', 'Dash_beneficios'),
      entry('504', 'informacoes', 'Informações', 'Dash_informacoes'),
      memberEntry('505', 'eventos', 'Eventos', 'Dash_eventos'),
    ],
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
      // Benefícios
      '502': {
        rotas: pageCalls,
        parametros: {
          postTipoId: 20,
          numMaxItemLista: 30,
          textos: {
            tituloErro: 'Os benefícios não carregaram',
            textoErro: 'Tente de novo em instantes.',
            tituloVazio: 'Nenhum benefício por aqui',
            textoVazio: 'Estamos fechando novas parcerias para você.',
          },
        },
      },
      // Informações
      '504': {
        rotas: postCalls,
        parametros: {
          postTipoId: 40,
          numMaxItemLista: 20,
          textos: { tituloVazio: 'Nada publicado ainda', textoVazio: 'Este assunto ganha conteúdo em breve.' },
        },
      },
      // Eventos
      '505': {
        rotas: eventCalls,
        parametros: {
          postTipoId: EVENTS_TYPE,
          numMaxItemLista: 50,
          textos: {
            tituloErro: 'Os eventos não carregaram',
            textoErro: 'Tente de novo em instantes.',
            tituloVazio: 'Nenhum evento marcado',
            textoVazio: 'A agenda do próximo semestre sai em breve.',
            tituloInfoCheckin: 'Chegou ao evento?',
            textoInfoCheckin: 'Leia o código QR da recepção e faça check in',
          },
        },
      },
      // Manuais e revistas
      '18': {
        rotas: magazineCalls,
        parametros: {
          quantidadeItensLista: 4,
          tituloErro: 'Nada por aqui',
          textoErro: 'Quando houver novidades, elas aparecem nesta tela.',
        },
      },
    },
  },
  brisalva: {
    aplicacao: {
      declaracaoDestaqueDocumentos: {
        tituloDeclaracaoDestaque: 'Podemos usar a sua câmera?',
        tituloDeclaracaoQRCode: 'Só para ler o código',
        textoDeclaracaoQRCode: 'É assim que marcamos a sua presença nos encontros.',
      },
    },
    dashBoard: [
      entry('0', 'noticias', 'Novidades', 'Dash_noticias'),
      entry('18', 'manuais', 'Para ler', 'Dash_manuais'),
      entry('502', 'beneficios', 'Vantagens', 'Dash_beneficios'),
      memberEntry('505', 'eventos', 'Encontros', 'Dash_eventos'),
    ],
    funcionalidades: {
      '18': { rotas: magazineCalls, parametros: {} },
      '502': { rotas: pageCalls, parametros: { postTipoId: 20 } },
      '505': { rotas: eventCalls, parametros: { postTipoId: EVENTS_TYPE } },
      '0': {
        rotas: calls('cms', { lista: '/noticias/lista', detalhe: '/posts/detalhe' }),
        parametros: { numItemLista: 3, postTipoId: 1 },
      },
    },
  },
};
