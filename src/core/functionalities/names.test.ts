import { setConfigSuccess } from '../config/slice';
import { composeTestStore } from '../http/testing';
import { setLoginSuccess, setLogoutSuccess } from '../member/slice';
import { store } from '../store';
import { findShownName } from './names';

beforeAll(async () => {
  await composeTestStore();
  const grouped = { id: '10', nome: 'Reembolso' };
  store.dispatch(
    setConfigSuccess({
      dashBoard: [
        { id: '200', nome: 'Financeiro', tipo: 'grupo', funcionalidades: [grouped, { id: '11', nome: 'Oculta' }] },
        { id: '56', nome: 'Pesquisas', funcionalidade_interna: true },
      ],
      tabBar: [{ id: '53', nome: 'Consultas' }],
      configuracaoAcesso: { meusProtocolos: { id: '49', ativo: true } },
    }),
  );
});

test.each([
  ['in a group', '10', 'Reembolso'],
  ['in the tab bar alone', '53', 'Consultas'],
  ['in the profile alone', '49', 'Meus protocolos'],
  ['hidden from this member', '11', undefined],
  ['shown to nobody', '56', undefined],
  ['that the operator does not offer', '50', undefined],
])('a functionality %s', (_, id, name) => {
  const permissoes = [{ funcionalidade: '11', ocultar: true }];
  store.dispatch(setLoginSuccess({ token: 't', usuarioLogado: { permissoes } }));
  expect(findShownName(id)).toBe(name);
  store.dispatch(setLogoutSuccess());
  expect(findShownName(id)).toBeUndefined();
});
