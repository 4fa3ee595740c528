export const unreachable = 'Não foi possível carregar a página.';
