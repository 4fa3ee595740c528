import type { Configuration } from '../../server/configuration.ts';

export const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
      // Carteirinha
      '3': {
        parametros: {
          corFundoTelaCartao: '#0B7A75',
          exibeQRCodeCartaoRavinel: true,
          exibeCompartilhar: true,
          utilizaToken: true,
          tokenAlgoritmo: 'sha1',
          tokenPeriodo: 60,
          tokenDigitos: 6,
          tipoEncondingSeed: 'hex',
          urlNTPServer: 'hora.example',
          tempoLogTokenCartao: 30,
          textos: {
            textoAtendimentoVerso: 'Emergência: 192. Central Zelumar: (48) 90000-0410, todos os dias.',
            tituloErroDadosIncompletos: 'Faltam dados para a carteirinha',
            textoErroDadosIncompletos: 'Fale com a gente para completar o seu cadastro.',
            tituloErroCartaoNaoCadastrado: 'Carteirinha ainda não disponível',
            textoErroCartaoNaoCadastrado: 'Ela fica pronta em até 2 dias úteis depois da adesão.',
            labelBotaoErroCartaoNaoCadastrado: 'Entendi',
            tituloErroCarregamento: 'Não conseguimos abrir a carteirinha',
            textoErroCarregamento: 'Confira sua conexão e tente de novo.',
            labelBotaoErroCarregamento: 'Tentar de novo',
            tituloCarenciaVazia: 'Sem carências',
            mensagemCarenciaVazia: 'Você pode usar todos os serviços do seu plano.',
          },
        },
      },
    },
  },
  brisalva: {
    funcionalidades: {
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
    },
  },
};
