import type { ConfiguracaoFuncionalidade, Numerico } from '../../core/types';

export const EnumTipoWebview = { interna: 1, externa: 2 } as const;

/** The configuration of one of an operator's own functionalities. */
export type ConfigEspecifica = ConfiguracaoFuncionalidade & {
  parametros?: {
    /** Present: a chatbot. */
    fluxo?: unknown;
    /** Present: requests of this template. */
    idTemplateSolicitacao?: string;
    /** Present: a web page, opened as `EnumTipoWebview` says. */
    AberturaWebviewMobile?: Numerico;
    idTermoDeUso?: string;
    exibeHeader?: boolean;
    exibeBotaoVoltar?: boolean;
    idTipoOcorrencia?: string;
    /** Seconds. */
    mobile?: { timeoutLoadingApp?: Numerico };
    textos?: { tituloTermoDeUso?: string };
  };
};
