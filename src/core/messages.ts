/** The standard feedback texts that loading, error and empty views share with the server client. */
export const mensagensPadrao = {
  tituloErroApi: 'Erro no carregamento',
  tituloResultadovazio: 'Nenhum resultado encontrado',
  mensagemResultadoVazio: 'Não há nenhum item para exibir no momento.',
  tituloSemInternet: 'Sem internet',
  mensagemSemInternet:
    'Não foi possível carregar os dados. Verifique sua conexão e tente novamente. Se o erro persistir entre em contato conosco',
  mensagemErroApi: 'Não foi possível realizar esta ação. Tente novamente mais tarde ou entre em contato com o suporte.',
  mensagemSessaoExpirada: 'Favor realizar o login novamente',
  tituloVersaoAntiga: 'Atualize o aplicativo',
  mensagemVersaoAntiga:
    'Uma das etapas precisa de uma versão mais nova do aplicativo. Por favor, atualize o seu aplicativo para continuar.',
  carregando: 'Carregando...',
  mensagemErroHome: 'Desculpe, não conseguimos carregar os dados corretamente. Toque para recarregar.',
  agendar: 'Sem agendamentos próximos',
  botaoAgendar: 'Agendar',
} as const;
