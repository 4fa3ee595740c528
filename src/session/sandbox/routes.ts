import type { AcessoSandbox } from './types';

export type SandboxRoutes = {
  IdentificacaoAppSandbox: undefined;
  SelecaoConfigClienteAppSandbox: AcessoSandbox | undefined;
  EsqueciSenhaAppSandbox: undefined;
};
