/** What a banner opens, in its field `tipo_direcionamento`. */
export const EnumTipoDirecionamento = { FUNCIONALIDADE: 1, LINKDAWEB: 2 } as const;

/** Reserved contexts of the access registration; any other context is the id of a functionality. */
export const EnumContextoAcesso = { banner: 100000, acessoAplicacao: 100001, tempoAtividadeApp: 100002 } as const;
