/** A dashboard's entry for a functionality that needs a login. */
export const entry = (id: string, key: string, nome: string, icone: string) => ({
  id,
  key,
  nome,
  label: nome,
  icone,
  loginObrigatorio: true,
});
