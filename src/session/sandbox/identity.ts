/** The sandbox belongs to no operator, so it has colours of its own. */
export const colorSandbox = { corPrimaria: '#006FB9' } as const;

export const textoFixoSandbox = { esqueciMinhaSenha: 'Esqueci minha senha' } as const;
