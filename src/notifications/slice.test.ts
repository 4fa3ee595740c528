import { addMinutes, formatToApiDateHourFromDate } from '../core/helpers/dates';
import {
  cacheNotificacaoReducer,
  cacheNotificacaoSuccess,
  clearCacheNotificacao,
  EnumStatusMensageria,
  MAX_MENSAGES_INBOX,
  updateStatusNotificacaoSuccess,
} from './slice';

const { naoLido, clicado, lido } = EnumStatusMensageria;
const messages = (...ids: number[]) => ids.map((id_msg_envio) => ({ id_msg_envio, statusInbox: naoLido }));
const range = (length: number, first: number) => messages(...Array.from({ length }, (_, index) => first + index));
const received = (lista: ReturnType<typeof messages>) =>
  cacheNotificacaoSuccess({ data_hora_enviada: '2026-05-04 10:00:00', lista });
const idsOf = (state: ReturnType<typeof cacheNotificacaoReducer>) =>
  state.data.lista.map(({ id_msg_envio }) => id_msg_envio);

test('new messages go to the top, known ones stay unchanged, and the oldest are dropped', () => {
  const empty = cacheNotificacaoReducer(undefined, clearCacheNotificacao());
  const full = cacheNotificacaoReducer(empty, received(range(MAX_MENSAGES_INBOX + 50, 100)));
  expect(idsOf(full)).toHaveLength(MAX_MENSAGES_INBOX);
  const clicked = cacheNotificacaoReducer(
    full,
    updateStatusNotificacaoSuccess({ status: clicado, lista: ['100', 9999] }),
  );
  const later = cacheNotificacaoReducer(clicked, received(messages(3, 100, 2)));
  expect(idsOf(later).slice(0, 3)).toEqual([3, 2, 100]);
  expect(idsOf(later)).toHaveLength(MAX_MENSAGES_INBOX);
  expect(later.data.lista[2]).toEqual({ id_msg_envio: 100, statusInbox: clicado });
});

test('what a full list has dropped is not new when the server sends it again', () => {
  const sent = range(MAX_MENSAGES_INBOX + 50, 100).map((message, index) => ({
    ...message,
    data_hora_enviada: formatToApiDateHourFromDate(addMinutes('2026-05-04T10:00:00', -index)),
  }));
  const full = cacheNotificacaoReducer(undefined, received(sent));
  const newest = { id_msg_envio: 1, statusInbox: naoLido, data_hora_enviada: '2026-05-04 10:01:00' };
  expect(idsOf(cacheNotificacaoReducer(full, received([newest, ...sent])))).toEqual([1, ...idsOf(full).slice(0, -1)]);
});

test('a status for an unknown message changes nothing', () => {
  const state = cacheNotificacaoReducer(undefined, received(messages(1, 2)));
  const updated = cacheNotificacaoReducer(state, updateStatusNotificacaoSuccess({ status: lido, lista: ['11', 7] }));
  expect(updated).toEqual(state);
});
