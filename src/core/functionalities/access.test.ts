import type { Permissao } from '../member/types';
import type { Funcionalidade } from '../types';
import { filterFunctionalities, loginRedirect, permiteAcessoFuncionalidade, verificaAcessoSlot } from './access';

const funcionalidades: Funcionalidade[] = [
  { id: '14' },
  { id: '200', tipo: 'grupo', funcionalidades: [{ id: '31' }] },
  { id: '201', tipo: 'grupo', funcionalidades: [{ id: '31' }, { id: '55' }] },
  { id: '202', funcionalidades: [{ id: '11' }] },
];

const blocked = (mensagemBloqueio?: string) => ({ permiteAcesso: false, mensagemBloqueio });
const allowed = { permiteAcesso: true };

const rules: [string, string, Permissao[], ReturnType<typeof permiteAcessoFuncionalidade>][] = [
  ['no access', '14', [{ funcionalidade: '14', acesso: false, mensagemBloqueio: 'Em breve' }], blocked('Em breve')],
  ['hidden', '14', [{ funcionalidade: '14', ocultar: true }], blocked()],
  ['access granted', '14', [{ funcionalidade: '14', acesso: true, ocultar: false }], allowed],
  ['a fixed tab', '1', [{ funcionalidade: '1', acesso: false, ocultar: true }], allowed],
  ['in a blocked group', '31', [{ funcionalidade: '200', acesso: false, mensagemBloqueio: 'Grupo' }], blocked('Grupo')],
  ["in a blocked group that isn't marked as one", '11', [{ funcionalidade: '202', acesso: false }], blocked()],
  ['in a second group', '31', [{ funcionalidade: '201', acesso: false }], allowed],
  ['an id written otherwise', '14', [{ funcionalidade: '014', acesso: false }], allowed],
];

test.each(rules)('whether a functionality opens: %s', (_, idFuncionalidade, permissoes, answer) => {
  expect(permiteAcessoFuncionalidade({ idFuncionalidade, permissoes, funcionalidades })).toEqual(answer);
});

test.each([
  ['8001', '8001', false],
  ['8001', '14', false],
  ['8000', '14', true],
])('box %s with %s blocked', (idSlot, funcionalidade, shows) => {
  const permissoes = [{ funcionalidade, acesso: false }];
  expect(verificaAcessoSlot({ idSlot, permissoes, funcionalidades })).toBe(shows);
});

describe('a list shows', () => {
  const lista: Funcionalidade[] = [
    { id: '14' },
    { id: '1' },
    { id: '10', escondeParaVisitante: true },
    { id: '20', funcionalidade_interna: true },
  ];
  const permissoes = [
    { funcionalidade: '14', ocultar: true },
    { funcionalidade: '1', ocultar: true },
    { funcionalidade: '10', acesso: false },
  ];

  test.each([
    ['a visitor', {}, ['14', '1']],
    ['nobody yet', undefined, ['14', '1']],
    ['a member', { token: 't', usuarioLogado: { permissoes } }, ['1', '10']],
    ['a member without records', { token: undefined }, ['14', '1', '10']],
  ])('to %s', (_, user, ids) => {
    expect(filterFunctionalities(lista, user).map(({ id }) => id)).toEqual(ids);
  });

  test('nothing if the operator has no list', () => {
    expect(filterFunctionalities(undefined, {})).toEqual([]);
  });
});

test('only visitors are sent to the login, and only for an entry that needs one', () => {
  const entry = { id: '14', loginObrigatorio: true };
  expect([loginRedirect(entry, {}), loginRedirect(entry, { token: 't' }), loginRedirect({ id: '0' }, {})]).toEqual([
    true,
    false,
    false,
  ]);
});
