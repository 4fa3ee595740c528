// The local services read this type too, so nothing is imported here.

/** What the operator's assistant left for the member to finish. Times are date texts or epoch milliseconds. */
export interface Tarefa {
  taskId: string | number;
  idFuncionalidade?: string | number | null;
  descricao?: string | null;
  createdAt?: string | number | null;
  expirationAt?: string | number | null;
}
