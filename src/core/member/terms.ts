/** Asks whether the member has accepted the operator's latest terms of use. */
export const verificaAceite = (payload: { idTermoUsoPlataforma: string }) =>
  ({ type: 'TERMOS:VERIFICA_ACEITE', payload }) as const;
