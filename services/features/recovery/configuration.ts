import { forms } from '../../data/formIds.ts';
import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';

export const configuration: Configuration = {
  zelumar: {
    configuracaoAcesso: {
      recuperarSenha: {
        id: '137',
        ativo: true,
        rotas: calls('acesso', {
          recuperarSenhaIdentificacao: '/senha/identificacao',
          recuperarSenhaConfirmarIdentidade: '/senha/identidade',
          recuperarSenhaConfirmarCodigo: '/senha/codigo',
          recuperarSenhaNovaSenha: '/senha/nova',
          recuperarSenhaQuestionario: '/senha/questionario',
          recuperarSenhaQuestionarioVerificacao: '/senha/questionario/respostas',
        }),
        parametros: {
          formularios: {
            formIdentificacao: forms.zelumar.identification,
            formRedefinirSenha: forms.zelumar.newPassword,
          },
          botaoRecuperarSenhaQuestionarioAtivo: true,
          textos: {
            tituloNavegacao: 'Recuperar senha',
            esqueciSenhaTituloNavegacao: 'Recuperar senha',
            esqueciSenhaCabecalho: 'Informe sua carteirinha ou seu CPF para encontrarmos seu cadastro.',
            esqueciSenhaBotaoEnviar: 'Continuar',
            esqueciSenhaRodape: 'Em caso de dúvida, fale com a Central de ajuda.',
            confirmarIdentidadeTituloNavegacao: 'Confirmar identidade',
            confirmarIdentidadeCabecalho: 'Para onde enviamos o código de confirmação?',
            confirmarIdentidadeBotaoEnviar: 'Enviar código',
            confirmarIdentidadeRodape: 'Nenhum destes contatos é seu? Responda a algumas perguntas.',
            recuperarSenhaTextoNenhumContatoEncontrado: 'Não encontramos nenhum contato no seu cadastro.',
            botaoRecuperarSenhaQuestionariolabel: 'Responder a perguntas',
            confirmarCodigoTituloNavegacao: 'Código de confirmação',
            confirmarCodigoCabecalho: 'Digite o código que enviamos. Ele vale por 3 minutos.',
            confirmarCodigoRodape: 'Não recebeu? Confira também o spam. Quando o tempo acabar, peça outro código.',
            redefinirSenhaTituloNavegacao: 'Nova senha',
            redefinirSenhaCabecalho: 'Escolha uma senha que você não usa em outro lugar.',
            redefinirSenhaBotaoEnviar: 'Salvar nova senha',
            redefinirSenhaRodape: 'Use pelo menos 8 caracteres, com letras e números.',
            recuperarSenhaQuestionarioInicioTitulo: 'Vamos confirmar que é você',
            recuperarSenhaQuestionarioInicioTexto:
              'São três perguntas sobre o seu cadastro. Tenha sua carteirinha por perto.',
            recuperarSenhaQuestionarioInicioBotaoIniciarLabel: 'Começar',
            recuperarSenhaTituloIdentidadeNaoValidada: 'Não foi possível confirmar sua identidade',
            recuperarSenhaTextoIdentidadeNaoValidada: 'Algumas respostas não conferem com o seu cadastro.',
            recuperarSenhaQuestionariolabelTentarNovamente: 'Tentar de novo',
          },
        },
      },
    },
  },
  brisalva: {
    configuracaoAcesso: {
      recuperarSenha: {
        id: '137',
        ativo: true,
        rotas: calls('acesso', {
          recuperarSenhaIdentificacao: '/senha/identificacao',
          recuperarSenhaConfirmarIdentidade: '/senha/identidade',
          recuperarSenhaConfirmarCodigo: '/senha/codigo',
          recuperarSenhaNovaSenha: '/senha/nova',
        }),
        parametros: {
          formularios: {
            formIdentificacao: forms.brisalva.identification,
            formRedefinirSenha: forms.brisalva.newPassword,
          },
          botaoRecuperarSenhaQuestionarioAtivo: false,
          textos: {
            esqueciSenhaTituloNavegacao: 'Esqueci a senha',
            esqueciSenhaCabecalho: 'Acontece! Diga quem é você.',
            esqueciSenhaBotaoEnviar: 'Avançar',
            confirmarIdentidadeTituloNavegacao: 'Esqueci a senha',
            confirmarIdentidadeCabecalho: 'Por onde mandamos seu código?',
            confirmarIdentidadeBotaoEnviar: 'Mandar',
            confirmarCodigoTituloNavegacao: 'Esqueci a senha',
            confirmarCodigoCabecalho: 'Digite o código que chegou para você.',
            redefinirSenhaTituloNavegacao: 'Senha nova',
            redefinirSenhaCabecalho: 'Capriche!',
            redefinirSenhaBotaoEnviar: 'Pronto',
          },
        },
      },
    },
  },
};
