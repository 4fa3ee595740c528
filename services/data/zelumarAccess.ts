import type { ConfiguracaoAcesso } from '../../src/core/types.ts';
import { calls } from './calls.ts';
import { forms } from './formIds.ts';

/** The access screens of the first sample operator: all of them on, with every text. */
export const accessZelumar: ConfiguracaoAcesso = {
  boasVindas: {
    id: '136',
    ativo: true,
    parametros: {
      botaoEntrarAtivo: true,
      botaoEntrarLabel: 'Entrar',
      botaoVisitanteAtivo: true,
      botaoVisitanteTexto: 'Conhecer como visitante',
      textos: {
        tituloNavegacao: 'Boas-vindas',
        cabecalho: 'Sua saúde em boas mãos, da carteirinha à consulta por vídeo.',
        rodape: 'Zelumar Saúde · Registro ANS nº 00.041-0',
      },
    },
  },
  login: {
    id: '9',
    ativo: true,
    rotas: calls('acesso', {
      login: '/login',
      relogin: '/relogin',
      solicitaRelogin: '/solicitaRelogin',
      obtemDadosRelogin: '/dadosRelogin',
      logout: '/logout',
    }),
    parametros: {
      formularios: { formLogin: forms.zelumar.login },
      idTermosUso: '1201',
      utilizaBiometria: true,
      textos: {
        tituloNavegacao: 'Entrar',
        cabecalho: 'Olá! Use o número da sua carteirinha ou o CPF.',
        rodape: 'Ainda não tem senha? Toque em "Primeiro acesso".',
        botaoEnviar: 'Entrar',
        textoTermoConsentimento: 'Declaro que li e aceito os',
        textoBotaoTermoConsentimento: 'Termos de uso',
        tituloAlertaNovoTermosUso: 'Novos termos de uso',
        textoAlertaNovoTermosUso:
          'Atualizamos os termos de uso do aplicativo. Leia a nova versão para continuar usando os serviços da Zelumar.',
        tituloTelaIntroducaoAtivarBiometria: 'Entre mais rápido',
        textoTelaIntroducaoAtivarBiometria:
          'Use sua impressão digital ou seu rosto para abrir o aplicativo sem digitar a senha.',
        textoBotaoAtivarTelaIntroducaoAtivarBiometria: 'Ativar biometria',
        textoBotaoIgonrarTelaIntroducaoAtivarBiometria: 'Agora não',
        textoRodapeConviteBiometria: 'Você pode mudar isso quando quiser em Perfil, Segurança.',
        tituloSucessoAtivarBiometria: 'Tudo pronto!',
        textoSucessoAtivarBiometria: 'Da próxima vez, entre com a biometria deste aparelho.',
        tituloBotaoSucessoAtivarBiometria: 'Continuar',
        textoErroBiometriaRegistroInvalido:
          'A biometria deste aparelho mudou. Entre com sua senha e ative a biometria de novo.',
        textoRodapeAcessarMeusDados: 'Não é você? Toque em "Novo acesso".',
        textoBotaoAcessarDados: 'Acessar meus dados',
        textoBotaoNovoAcesso: 'Novo acesso',
        textoDesativarBiometria: 'Sem a biometria, você vai precisar digitar sua senha para entrar.',
        textoBotaoIgnorarDesativarBiometria: 'Manter ativada',
        textoBotaoDesativarBiometria: 'Desativar',
        textoInfoOpcaoAtivarBiometria: 'Entrar com impressão digital ou rosto',
      },
    },
  },
  primeiroAcesso: {
    id: '134',
    ativo: true,
    rotas: calls('acesso', { primeiroAcesso: '/primeiroAcesso' }),
    parametros: {
      formularios: { formPrimeiroAcesso: forms.zelumar.firstAccess },
      idTermosUso: '1201',
      textos: {
        tituloNavegacao: 'Primeiro acesso',
        cabecalho: 'Confirme seus dados e crie sua senha. Leva menos de dois minutos.',
        rodape: 'Os dados devem ser os mesmos do contrato do plano.',
        botaoEnviar: 'Criar minha senha',
      },
    },
  },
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
      formularios: { formIdentificacao: forms.zelumar.identification, formRedefinirSenha: forms.zelumar.newPassword },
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
        confirmarCodigoRodape: 'Não recebeu? Confira também a caixa de spam.',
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
  centralDeAjuda: { id: '139', ativo: true, parametros: { textos: { tituloNavegacao: 'Central de ajuda' } } },
  trocarSenha: {
    id: '138',
    ativo: true,
    rotas: calls('acesso', { trocarSenha: '/senha/trocar' }),
    parametros: {
      formularios: { formTrocarSenha: forms.zelumar.changePassword },
      textos: {
        tituloNavegacao: 'Trocar senha',
        cabecalho: 'Por segurança, confirme a senha atual antes de escolher a nova.',
        botaoEnviar: 'Salvar',
        rodape: 'Esqueceu a senha atual? Saia do aplicativo e toque em "Recuperar senha".',
        textoAlterarSenhaSucesso: 'Sua senha foi alterada.',
      },
    },
  },
  meusProtocolos: {
    id: '49',
    ativo: true,
    rotas: calls('solicitacao', { lista: '/lista' }),
    parametros: {
      quantidadeItensLista: 3,
      textos: {
        tituloTelaDetalheSolicitacao: 'Detalhe da solicitação',
        tituloErro: 'Não conseguimos carregar seus protocolos',
        textoErro: 'Toque para tentar de novo.',
        textoVazioSolicitacaoContrato: 'Nenhuma solicitação neste contrato.',
      },
    },
  },
  PINSS: {
    id: '52',
    ativo: true,
    rotas: calls('kxHub', { detalhe: '/pinss' }),
    parametros: {
      quantidadeItensLista: 5,
      textos: {
        nome: 'Informações do plano (PIN-SS)',
        tituloTelaDetalhePINSS: 'Informações do plano',
        textoVazio: 'Nenhuma informação disponível para este plano.',
        labelBotaoExibeAnexo: 'Ver documento',
        tituloTelaAnexo: 'Documento do plano',
        labelBotaoContatos: 'Falar com a Zelumar',
      },
    },
  },
};
