/** What the platform's sandbox services answer. */
export interface RespostaSandbox<Data = unknown> {
  status?: boolean;
  message?: string;
  data?: Data;
}

/** What the login gives. The token is a secret: it travels from screen to screen and is kept nowhere. */
export interface AcessoSandbox {
  token: string;
}

/** An operator's application, as the platform and the shops know it. */
export interface AplicacaoSandbox {
  descricao: string;
  bundle_mobile: string;
  bundle_aplicacao_android?: string;
  bundle_aplicacao_ios?: string;
}
