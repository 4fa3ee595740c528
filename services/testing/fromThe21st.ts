interface Answer {
  data: { dataInicioPeriodoApuracao: string };
}

/** Rewrites a month's statement as one from the 21st of the month before to the 20th. */
export function fromThe21st(body: unknown) {
  const { data } = body as Answer;
  const [year, month] = data.dataInicioPeriodoApuracao.split('-').map(Number);
  const toDay = (date: number) => new Date(date).toISOString().slice(0, 10);
  const dataInicioPeriodoApuracao = toDay(Date.UTC(year, month - 2, 21));
  const dataFimPeriodoApuracao = toDay(Date.UTC(year, month - 1, 20));
  return { data: { ...data, dataInicioPeriodoApuracao, dataFimPeriodoApuracao } };
}
