/** The sandbox has no operator of its own whose colours it could take. */
export const colorSandbox = { corPrimaria: '#006FB9' } as const;

export const textoFixoSandbox = { esqueciMinhaSenha: 'Esqueci minha senha' } as const;
