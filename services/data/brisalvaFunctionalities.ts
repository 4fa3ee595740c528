import { calls } from './calls.ts';
import type { Operator } from './operator.ts';

/** Only what this operator has filled in: the application has to do without the rest. */
export const functionalitiesBrisalva: Operator['funcionalidades'] = {
  // Cartão da família
  '3': {
    parametros: {
      exibeCompartilhar: false,
      textos: {
        tituloErroCartaoNaoCadastrado: 'Cartão a caminho',
        textoErroCartaoNaoCadastrado: 'Ele aparece aqui assim que ficar pronto.',
      },
    },
  },
  // Onde me atendem
  '4': {
    rotas: calls('kxHub', {
      listaPlanos: '/rede/planos',
      listaEstados: '/rede/estados',
      listaCidades: '/rede/cidades',
      tipoPrestador: '/rede/tipos',
      listaEspecialidades: '/rede/especialidades',
      buscaRede: '/rede/busca',
      detalhePrestador: '/rede/prestador',
    }),
    parametros: {
      usuarioLogadoVisualizaTodosPlanos: true,
      visualizarLigar: true,
      textos: {
        labelTipoPesquisaEspecialidade: 'Do que preciso',
        labelTipoPesquisaNome: 'Quem procuro',
        labelBotaoSelecaoPlano: 'Meu plano',
        labelBotaoSelecaoRegiao: 'Perto de',
        labelBotaoSelecaoTipoPrestador: 'Tipo',
        labelBotaoSelecaoEspecialidade: 'Especialidade',
        labelBotaoPesquisar: 'Achar',
        labelBotaoLigar: 'Ligar',
      },
    },
  },
  // Ligue para nós
  '8': {
    rotas: calls('contatos', { lista: '/lista' }),
    parametros: { subtituloTelaInicial: 'Gente de verdade, das 7h às 22h.' },
  },
  // Quanto usei
  '11': {
    rotas: calls('kxHub', { extrato: '/coparticipacao/extrato' }),
    parametros: { tipoAgrupamentoRegistros: 2 },
  },
  // Boletos
  '14': {
    rotas: calls('kxHub', { lista: '/boletos/lista', detalhe: '/boletos/detalhe', boletoPdf: '/boletos/pdf' }),
    parametros: { visualizarBoletoEmPdf: true, labelDoBotaoBoletoEmPdf: 'Abrir o boleto' },
  },
  // Eu
  '47888': { parametros: { labelBotaoLogar: 'Acessar', tituloVisitante: 'Quem é você?' } },
};
