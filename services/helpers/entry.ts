/** A dashboard's entry, which shows its name. */
export const entry = (id: string, key: string, nome: string, icone: string) => ({ id, key, nome, label: nome, icone });

/** One that needs a login. */
export const memberEntry = (...given: Parameters<typeof entry>) => ({ ...entry(...given), loginObrigatorio: true });
