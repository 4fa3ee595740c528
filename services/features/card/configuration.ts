/*
 * Gives two operators different settings for the same card feature, kept under the key '3'.
 * Zelumar writes its token settings as numbers (60-second period, 6 digits, 30 days) and Brisalva
 * as strings ('30', '8', '7'), so whatever reads them has to accept both forms. The object is
 * constant: the feature hands it over as it stands, and nothing in it depends on the member.
 */
import type { Configuration } from '../../server/configuration.ts';

/**
 * The token settings return in the log record of each token, and `checkTokenLog` works with the
 * values in that record, not with these. `tempoLogTokenCartao` is a number of days there: 30 means
 * a ttl that rounds to 30 days ahead. Both `urlNTPServer` hosts end in `.example`, because the
 * time route refuses any other ending. Only Zelumar sets `textoAtendimentoVerso`, the name of a
 * placeholder on the back of the family cards; Brisalva's one model uses the standard back, which
 * has no such placeholder.
 */
export const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
      // Carteirinha
      '3': {
        parametros: {
          corFundoTelaCartao: '#04403D',
          corFundoQRCode: '#288C84',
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
            labelBotaoErroCartaoNaoCadastrado: 'Falar com a Zelumar',
            tituloErroCarregamento: 'Não conseguimos abrir a carteirinha',
            textoErroCarregamento: 'Confira sua conexão e tente de novo.',
            labelBotaoErroCarregamento: 'Tentar de novo',
            tituloTokenGeradoSucesso: 'Tudo pronto',
            mensagemTokenGeradoSuceso: 'Mostre o código ou diga o token na recepção.',
            tituloAlertaSemConexao: 'Token gerado sem conexão',
            mensagemAlertaSemConexao:
              'Usamos o relógio do seu celular. Se o token for recusado, confira a data e a hora.',
            tituloCarenciaVazia: 'Sem carências',
            mensagemCarenciaVazia: 'Você pode usar todos os serviços do seu plano.',
          },
        },
      },
    },
  },
  brisalva: {
    funcionalidades: {
      // Carteirinha
      '3': {
        parametros: {
          exibeCompartilhar: false,
          utilizaToken: true,
          tokenAlgoritmo: 'SHA256',
          tokenPeriodo: '30',
          tokenDigitos: '8',
          tipoEncondingSeed: 'base64',
          urlNTPServer: 'relogio.example',
          tempoLogTokenCartao: '7',
          textos: {
            tituloErroCartaoNaoCadastrado: 'Cartão a caminho',
            textoErroCartaoNaoCadastrado: 'Ele aparece aqui assim que ficar pronto.',
            labelBotaoErroCartaoNaoCadastrado: 'Ligar para nós',
            tituloErroCarregamento: 'O cartão não abriu',
            textoErroCarregamento: 'Vamos tentar mais uma vez?',
            labelBotaoErroCarregamento: 'Abrir de novo',
            tituloAlertaSemConexao: 'Você está sem internet',
            mensagemAlertaSemConexao: 'O token vale do mesmo jeito, se a hora do seu celular estiver certa.',
            tituloCarenciaVazia: 'Nada a esperar',
            mensagemCarenciaVazia: 'Seu plano já está todo liberado.',
          },
        },
      },
    },
  },
};
