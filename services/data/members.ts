import type { Beneficiario, Contrato, DadosLogin, UsuarioLogado } from '../../src/session/types.ts';

export interface Member {
  /** Key of the operator. */
  operator: string;
  senha: string;
  cpf: string;
  /** After so many calls the server ends the session. */
  callsServed?: number;
  payload: Omit<DadosLogin, 'token'> & { usuarioLogado: UsuarioLogado & { chaveUnica: string; login: string } };
}

interface Person {
  chaveUnica: string;
  nome: string;
  cpf: string;
  nascimento: string;
  tipo?: 'Titular' | 'Dependente' | 'Agregado';
}

const family = {
  marina: {
    chaveUnica: '4101-0001',
    nome: 'Marina Corvalhes Tourivo',
    cpf: '41010000187',
    nascimento: '1986-03-14',
    tipo: 'Titular',
  },
  caio: { chaveUnica: '4101-0002', nome: 'Caio Bragante Tourivo', cpf: '41010000268', nascimento: '1984-11-02' },
  teo: { chaveUnica: '4101-0003', nome: 'Téo Corvalhes Tourivo', cpf: '41010000349', nascimento: '2007-06-21' },
  nina: { chaveUnica: '4101-0004', nome: 'Nina Corvalhes Tourivo', cpf: '41010000420', nascimento: '2021-01-30' },
} satisfies Record<string, Person>;

const heloisa: Person = {
  chaveUnica: '4101-0005',
  nome: 'Heloísa Maria Antonieta Vilassanta Quintaval de Albuforte',
  cpf: '41010000500',
  nascimento: '1971-08-09',
  tipo: 'Titular',
};
const ivo: Person = {
  chaveUnica: '4101-0006',
  nome: 'Ivo Sarandelo',
  cpf: '41010000691',
  nascimento: '1993-12-25',
  tipo: 'Titular',
};
const selma: Person = {
  chaveUnica: '4202-0001',
  nome: 'Selma Pirajuva Dornelas',
  cpf: '42020000130',
  nascimento: '1959-05-17',
  tipo: 'Titular',
};

const contrato = (numeroContrato: string, descricaoContrato: string, relacionamento = 'Titular'): Contrato => ({
  numeroContrato,
  descricaoContrato,
  tipoRelacionamento: { descricao: relacionamento },
});

const saude = contrato('0410-778812', 'Zelumar Maré Alta Enfermaria');
const dental = contrato('0410-990345', 'Zelumar Sorriso');

const dadosPessoais = ({ nome, cpf, nascimento }: Person) => ({
  nome,
  cpf,
  dataNascimento: nascimento,
  email: `${nome
    .split(' ')[0]
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toLowerCase()}@correio.example`,
  telefone: '(48) 90000-0000',
});

/** One person in one contract. */
const beneficiario = (
  person: Person,
  { numeroContrato, descricaoContrato }: Contrato,
  more?: Partial<Beneficiario>,
) => ({
  chaveUnica: person.chaveUnica,
  dadosPessoais: dadosPessoais(person),
  dadosDoPlano: {
    descricao: descricaoContrato,
    matricula: `${numeroContrato.slice(-6)}${person.chaveUnica.slice(-4)}`,
    tipoUsuario: { descricao: person.tipo ?? 'Dependente' },
  },
  dadosDoContrato: { numeroContrato },
  ...more,
});

const { marina, caio, teo, nina } = family;
const marinaFamily = [
  beneficiario(marina, saude),
  beneficiario(caio, saude),
  beneficiario(teo, saude, { acessoFuncionalidade: ['3', '4', '53'] }),
  beneficiario(nina, saude),
  beneficiario(marina, dental),
];
const cooperativa = contrato('0410-555001', 'Zelumar Cooperados Apartamento Nacional com Coparticipação');
const perfisHeloisa = [
  {
    chavePerfil: 'beneficiario',
    descricaoPerfil: 'Beneficiária',
    dadosPerfil: { beneficiarios: [beneficiario(heloisa, cooperativa)] },
  },
  { chavePerfil: 'cooperado', descricaoPerfil: 'Médica cooperada', dadosPerfil: { crm: '00000-SC' } },
];

export const members: Member[] = [
  {
    operator: 'zelumar',
    senha: 'mar12345',
    cpf: marina.cpf,
    payload: {
      versaoConfiguracaoIntegracao: 1,
      usuarioLogado: {
        chaveUnica: marina.chaveUnica,
        login: 'marina',
        nome: marina.nome,
        dadosPessoais: dadosPessoais(marina),
        permissoes: [],
      },
      contratos: [saude, dental],
      beneficiarios: marinaFamily,
      agenteRelacionamento: { nome: 'Equipe Maré Alta', telefone: '(48) 90000-0001' },
    },
  },
  {
    operator: 'zelumar',
    senha: 'teo12345',
    cpf: teo.cpf,
    payload: {
      usuarioLogado: {
        chaveUnica: teo.chaveUnica,
        login: 'teo',
        nome: teo.nome,
        dadosPessoais: dadosPessoais(teo),
        permissoes: [
          { funcionalidade: '200', acesso: false, mensagemBloqueio: 'O financeiro é só para o titular do plano.' },
        ],
      },
      contratos: [{ ...saude, tipoRelacionamento: { descricao: 'Dependente' } }],
      beneficiarios: [beneficiario(teo, saude)],
    },
  },
  {
    operator: 'zelumar',
    senha: 'helo12345',
    cpf: heloisa.cpf,
    payload: {
      versaoConfiguracaoIntegracao: 2,
      usuarioLogado: {
        chaveUnica: heloisa.chaveUnica,
        login: 'heloisa',
        nome: heloisa.nome,
        pessoaFisica: dadosPessoais(heloisa),
        pessoaJuridica: { razaoSocial: 'Clínica Albuforte Ltda.', cnpj: '41010000000150' },
        esquemaCor: 'cooperados',
        permissoes: [],
        perfis: perfisHeloisa,
      },
      contratos: [cooperativa],
    },
  },
  {
    operator: 'zelumar',
    senha: 'ivo12345',
    cpf: ivo.cpf,
    payload: {
      usuarioLogado: {
        chaveUnica: ivo.chaveUnica,
        login: 'ivo',
        nome: ivo.nome,
        dadosPessoais: dadosPessoais(ivo),
        permissoes: [
          {
            funcionalidade: '3',
            acesso: false,
            mensagemBloqueio: 'Sua carteirinha está em análise. Volte em até 2 dias úteis.',
          },
          { funcionalidade: '53', acesso: false },
          { funcionalidade: '61', ocultar: true },
          { funcionalidade: '8001', ocultar: true },
        ],
      },
      contratos: [],
      beneficiarios: [],
    },
  },
  {
    operator: 'brisalva',
    senha: 'selma12345',
    cpf: selma.cpf,
    payload: {
      usuarioLogado: {
        chaveUnica: selma.chaveUnica,
        login: 'selma',
        nome: selma.nome,
        dadosPessoais: dadosPessoais(selma),
      },
      contratos: [contrato('0420-000017', 'Brisalva Essencial')],
      beneficiarios: [beneficiario(selma, contrato('0420-000017', 'Brisalva Essencial'))],
    },
  },
];
