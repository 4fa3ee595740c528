import { textsOver } from './texts';

// What members read where the operator hasn't written a text.

/** Around the login, and of biometrics. */
export const layLoginTexts = textsOver({
  botaoEnviar: 'Entrar',
  tituloAlertaNovoTermosUso: 'Novos termos de uso',
  textoAlertaNovoTermosUso: 'Leia os novos termos de uso para continuar.',
  tituloTelaIntroducaoAtivarBiometria: 'Acesse com a biometria',
  textoBotaoAtivarTelaIntroducaoAtivarBiometria: 'Ativar biometria',
  tituloSucessoAtivarBiometria: 'Biometria ativada',
  tituloBotaoSucessoAtivarBiometria: 'Continuar',
  textoErroBiometriaRegistroInvalido: 'Entre com a sua senha e ative a biometria de novo.',
  textoDesativarBiometria: 'Sem a biometria, você vai precisar da sua senha para entrar.',
});

/** Of the recovery of a password. */
export const layRecoveryTexts = textsOver({
  esqueciSenhaBotaoEnviar: 'Continuar',
  confirmarIdentidadeBotaoEnviar: 'Enviar código',
  recuperarSenhaTextoNenhumContatoEncontrado: 'Não encontramos contatos no seu cadastro para enviar o código.',
  botaoRecuperarSenhaQuestionariolabel: 'Responder a perguntas',
  redefinirSenhaBotaoEnviar: 'Salvar nova senha',
  recuperarSenhaQuestionarioInicioTitulo: 'Confirme a sua identidade',
  recuperarSenhaQuestionarioInicioBotaoIniciarLabel: 'Começar',
  recuperarSenhaTituloIdentidadeNaoValidada: 'Não foi possível confirmar a sua identidade',
  recuperarSenhaQuestionariolabelTentarNovamente: 'Tentar novamente',
});

/** In the whole application. */
export const layApplicationTexts = textsOver({
  tituloAvisoCancelarSolicitacao: 'Cancelar solicitação',
  textoAvisoCancelarSolicitacao: 'Tem certeza que deseja cancelar a solicitação? Isto não poderá ser desfeito.',
  tituloSucessoCancelarSolicitacao: 'Solicitação cancelada',
  tituloMagicLinkAcessarOutraConta: 'Acessar outra conta',
  textoMagicLinkAcessarOutraConta: 'Este link é de outra pessoa. Deseja sair da sua conta e entrar na dela?',
});
