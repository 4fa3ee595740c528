/*
 * Checks how the login's people and contracts are combined for pickers, for forms and for
 * components. The first two groups call plain functions with the data below. The last one puts a
 * login into the shared store, draws the hook and examines what its getters return. The same two
 * contracts and three records serve throughout, so the expected values follow from who is in which
 * contract.
 */
import { composeApplication } from '../../app/composition';
import { drawHook } from '../../ui/testing';
import { store } from '../store';
import { formatDataStore, mapListaByContrato, useLogin } from '.';
import { setLoginSuccess } from './slice';
import type { Beneficiario, DadosLogin } from './types';

/**
 * An empty list of functionalities means no limit, so by default the person may use all of them.
 */
const pessoa = (chaveUnica: string, numeroContrato: string, acessoFuncionalidade: string[] = []): Beneficiario => ({
  chaveUnica,
  dadosPessoais: { nome: `${chaveUnica} da Silva`, cpf: `cpf ${chaveUnica}` },
  dadosDoContrato: { numeroContrato, lotacao: 'Sul' },
  dadosDoPlano: { matricula: '77', carencias: [{ tipoServico: 'Parto', carencia: '300 dias' }] },
  acessoFuncionalidade,
});

const contratos = [
  { numeroContrato: 'A', descricaoContrato: 'Plano A' },
  { numeroContrato: 'B', descricaoContrato: 'Plano B' },
];
// Ana is in both contracts; Bia may use only the bills.
const beneficiarios = [pessoa('Ana', 'A'), pessoa('Ana', 'B'), pessoa('Bia', 'A', ['14'])];

describe('the family group', () => {
  type Pedido = { lista?: unknown; id?: string; vazios?: boolean | null; perfil?: string };
  // Reduces a section to its contract followed by its row ids, such as ['A', 'Ana-A'], and a bare
  // contract to ['A']. The default id '3' isn't in Bia's list, so rows made from the login leave
  // her out.
  const group = ({ lista, id = '3', vazios, perfil }: Pedido) =>
    mapListaByContrato(lista, contratos, beneficiarios, null, id, vazios, perfil).map((entry) =>
      'data' in entry ? [entry.contrato, ...entry.data.map((linha) => linha.id)] : [entry.numeroContrato],
    );

  // Caio isn't in the login's data, so he gets no row. Bia gets one despite the id '3', because
  // access is checked only for rows made from the login.
  const doServidor = [{ numeroContrato: 'A', beneficiarios: [{ chaveUnica: 'Bia' }, { chaveUnica: 'Caio' }] }];

  // An entry without people counts as damaged for a beneficiary, but is enough for another
  // profile, which needs just the contract numbers. For `vazios`, null hides empty contracts,
  // whereas undefined takes the default and shows them.
  test.each<[string, Pedido, string[][]]>([
    ['as the server lists it', { lista: doServidor }, [['A', 'Bia-A'], ['B']]],
    ['without empty contracts', { lista: doServidor, vazios: null }, [['A', 'Bia-A']]],
    [
      'from the login',
      {},
      [
        ['A', 'Ana-A'],
        ['B', 'Ana-B'],
      ],
    ],
    [
      'from the login, for the bills',
      { id: '14' },
      [
        ['A', 'Ana-A', 'Bia-A'],
        ['B', 'Ana-B'],
      ],
    ],
    [
      "from the login, if the server's list is damaged",
      { lista: [{ numeroContrato: 'B' }] },
      [
        ['A', 'Ana-A'],
        ['B', 'Ana-B'],
      ],
    ],
    ['contracts of another profile', { lista: [{ numeroContrato: 'B' }], perfil: 'cooperado' }, [['B']]],
    ['all contracts of another profile', { vazios: false, perfil: 'cooperado' }, [['A'], ['B']]],
  ])('%s', (_, pedido, expected) => {
    expect(group(pedido)).toEqual(expected);
  });

  test('the caller can change the sections made from the login, but not those from the server', () => {
    const none = () => [];
    expect(mapListaByContrato(null, contratos, beneficiarios, none)).toEqual([]);
    // Two sections, because B stays as an empty one by default.
    expect(mapListaByContrato(doServidor, contratos, beneficiarios, none)).toHaveLength(2);
  });
});

test('the data for a form contain each person with the fields of their contract', () => {
  const [contrato, outro] = contratos;
  const [ana] = beneficiarios;
  const merged = { ...ana, dadosDoContrato: { numeroContrato: 'A', lotacao: 'Sul', descricaoContrato: 'Plano A' } };
  const dados = { idade: 3, beneficiario: { beneficiario: ana, contrato } };
  expect(formatDataStore(dados)).toEqual({ idade: 3, beneficiario: merged });
  // Ana's record is from contract A and the session's contract is B, so the merge gives an empty
  // record instead of mixing the two.
  expect(formatDataStore({ usuario: { perfil: { beneficiario: ana }, contrato: outro } })).toEqual({
    usuario: { perfil: { beneficiario: {} }, contrato: outro },
  });
});

describe('useLogin', () => {
  const login = async (payload: DadosLogin) => {
    // Dispatched before the hook is drawn, so that the first render already sees this login. It
    // replaces the session's data as a whole, and nothing remains of the previous test's member.
    store.dispatch(setLoginSuccess({ token: 't', contratos, ...payload }));
    return (await drawHook(useLogin)).result.current;
  };

  beforeAll(() => composeApplication());

  test('for a member with one profile, the personal data come from the beneficiary record', async () => {
    const dados = await login({ usuarioLogado: { chaveUnica: 'Ana', permissoes: [] }, beneficiarios });
    expect([dados.getFirstName(), dados.getCPF(), dados.getDadosPerfil('beneficiario')]).toEqual([
      'Ana',
      'cpf Ana',
      null,
    ]);
    // The record itself has no description; it comes from the login's contracts.
    expect(dados.getDadosBeneficiario(null, 'B')?.dadosDoContrato?.descricaoContrato).toBe('Plano B');
    // Bia is in contract A only. A contract without her gives an empty record, while leaving out
    // the contract gives null.
    expect(dados.getDadosBeneficiario('Bia', 'B')).toEqual({});
    expect(dados.getDadosBeneficiario('Bia')).toBeNull();
    expect(dados.getCarenciasCartaoVirtual('Bia', 'A')).toHaveLength(1);
    expect(dados.getDadosUsuarioLogado()).toEqual({ chaveUnica: 'Ana', dadosPessoais: beneficiarios[0].dadosPessoais });
  });

  test('a member with several profiles has personal data of their own', async () => {
    const perfil = { chavePerfil: 'beneficiario', dadosPerfil: { beneficiarios } };
    const usuarioLogado = { chaveUnica: 'Ana', nome: 'Ana Souza', pessoaFisica: { cpf: '1' }, perfis: [perfil] };
    const dados = await login({ versaoConfiguracaoIntegracao: 2, usuarioLogado });
    // Version 2 with a filled list of profiles makes the login's own name and CPF win over the
    // record's 'Ana da Silva' and 'cpf Ana'.
    expect([dados.getName(), dados.getCPF(), dados.getDadosPerfil('beneficiario')]).toEqual(['Ana Souza', '1', perfil]);
    expect(dados.getDadosBeneficiario('Bia', 'A')?.chaveUnica).toBe('Bia');
  });
});
