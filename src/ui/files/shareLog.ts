import { BaseApi } from '../../core/http/BaseApi';
import { getChaveUnica } from '../../core/member/slice';
import { store } from '../../core/store';
import type { DownloadResult } from '../../platform/files';

const isOwnCode = (line: string) => /:\d+\)?$/.test(line.trim()) && !/node_modules|\(native\)/.test(line);

/** The error's simple fields. Objects are left out, because one may be the request with all its headers. */
const readFields = (error: Error): Record<string, unknown> =>
  Object.fromEntries(
    Object.getOwnPropertyNames(error)
      .map((name) => [name, error[name as keyof Error] as unknown])
      .filter(([, value]) => typeof value !== 'object'),
  );

function describe(failure: unknown): Record<string, unknown> {
  const record = failure instanceof Error ? readFields(failure) : {};
  if (typeof record.stack === 'string' && Number(record.statusCode) > 299)
    record.stack = record.stack.split('\n').find(isOwnCode)?.trim() ?? null;
  const { message } = (failure ?? {}) as { message?: unknown };
  return message ? { ...record, message } : record;
}

/** Removes the query from each address, also within texts: with a signed address anybody could read the file. */
const withoutSignatures = (record: object): object =>
  JSON.parse(JSON.stringify(record).replace(/(https?:[^\s"?#]*)[?#][^\s"\\]*/gi, '$1'));

/** Reports to the operator's servers that a file could not be shared. */
export const logShareFailure = (file: object, downloadInfo: DownloadResult | null, failure: unknown) => {
  const chaveUnica = getChaveUnica(store.getState());
  return new BaseApi().registerLog({
    headers: [
      { key: 'App', value: 'Compartilhamento de arquivo' },
      { key: 'Operação', value: 'Erro no compartilhamento de arquivo' },
      { key: 'Chave única', value: chaveUnica },
    ],
    categoria: 'Compartilhamento de arquivo',
    subcategoria: 'Erro no compartilhamento de arquivo',
    payload: withoutSignatures({ file, downloadInfo, error: describe(failure), chaveUnica }),
  });
};
