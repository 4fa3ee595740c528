import type { Beneficiario, Contrato, DadosLogin, UsuarioLogado } from '../../src/core/member/types.ts';
import { plain } from '../helpers/text.ts';
import { withCardData } from './cards.ts';

export interface Member {
  /** Key of the operator. */
  operator: string;
  /** What a developer can try with this member. */
  about: string;
  cpf: string;
  /** Without one the member chooses a password at the first access. */
  senha?: string;
  situacao?: 'bloqueada' | 'inativa';
  /** After this many calls the server ends the session. */
  callsServed?: number;
  payload: Omit<DadosLogin, 'token'> & { usuarioLogado: UsuarioLogado & { chaveUnica: string; login: string } };
}

interface Person {
  chaveUnica: string;
  nome: string;
  cpf: string;
  nascimento?: string;
  tipo: 'Titular' | 'Dependente' | 'Agregado';
  /** False: the operator has neither an e-mail nor a telephone of this person. */
  contatos: boolean;
}

const person = (
  chaveUnica: string,
  nome: string,
  cpf: string,
  nascimento?: string,
  more?: Partial<Person>,
): Person => ({
  chaveUnica,
  nome,
  cpf,
  nascimento,
  tipo: 'Titular',
  contatos: true,
  ...more,
});

const dependant = { tipo: 'Dependente' } as const;

const marina = person('4101-0001', 'Marina Corvalhes Tourivo', '41010000187', '1986-03-14');
const caio = person('4101-0002', 'Caio Bragante Tourivo', '41010000268', '1984-11-02', dependant);
const teo = person('4101-0003', 'Téo Corvalhes Tourivo', '41010000349', '2011-06-21', dependant);
const nina = person('4101-0004', 'Nina Corvalhes Tourivo', '41010000420', undefined, dependant);
const heloisa = person(
  '4101-0005',
  'Heloísa Maria Antonieta Vilassanta Quintaval de Albuforte',
  '41010000500',
  '1971-08-09',
);
const ivo = person('4101-0006', 'Ivo Sarandelo', '41010000691', '1993-12-25', { contatos: false });
const dalva = person('4101-0007', 'Dalva Itapoã Merivaldo', '41010000772', '1966-02-08');
const livia = person('4101-0008', 'Lívia Ancoradouro Pessegueiro', '41010000853', '1998-09-17');
const rui = person('4101-0009', 'Rui Baldraque', '41010000934', '1979-07-01');
const odete = person('4101-0010', 'Odete Samburá Vilanova', '41010001078', '1950-04-28');
const otavio = person('4101-0011', 'Otávio Restinga Belmar', '41010001159', '1995-10-05');

const selma = person('4202-0001', 'Selma Pirajuva Dornelas', '42020000130', '1959-05-17');
const bento = person('4202-0002', 'Bento Dornelas Arumã', '42020000210', '2004-12-03', { tipo: 'Agregado' });
const gilda = person('4202-0003', 'Gilda Murici Talavente', '42020000300', '1988-01-11', { contatos: false });

const contrato = (numeroContrato: string, descricaoContrato: string, holder: Person): Contrato => ({
  numeroContrato,
  descricaoContrato,
  codigoLocalAtendimento: numeroContrato.slice(0, 4),
  tipoRelacionamento: { descricao: 'Titular' },
  dadosTitular: { nome: holder.nome },
});

const saude = {
  ...contrato('0410-778812', 'Zelumar Maré Alta Enfermaria', marina),
  empresaContratante: { descricao: 'Estaleiro Vento Sul' },
};
const dental = contrato('0410-990345', 'Zelumar Sorriso', marina);
const individual = contrato('0410-600210', 'Zelumar Maré Baixa', dalva);
const cooperados = contrato('0410-555001', 'Zelumar Cooperados Apartamento Nacional com Coparticipação', heloisa);
const essencial = contrato('0420-000017', 'Brisalva Essencial', selma);
const bemEstar = contrato('0420-000403', 'Brisalva Bem-Estar', selma);

/** The card model of each contract. */
const cards: Record<string, Beneficiario['cartao']> = {
  [saude.numeroContrato]: {
    modeloCartao: '901',
    cartaoRavinel: { urlLogoParceiroVerso: 'files/zelumar/parceiro.png' },
  },
  [dental.numeroContrato]: { modeloCartao: '902' },
  [individual.numeroContrato]: { modeloCartao: '901' },
  [cooperados.numeroContrato]: { modeloCartao: '903' },
  [essencial.numeroContrato]: { modeloCartao: '801' },
  [bemEstar.numeroContrato]: { modeloCartao: '801' },
};

/** The plan of each contract. */
const planIds: Record<string, number> = {
  [saude.numeroContrato]: 101,
  [dental.numeroContrato]: 102,
  [individual.numeroContrato]: 103,
  [cooperados.numeroContrato]: 104,
  [essencial.numeroContrato]: 201,
  [bemEstar.numeroContrato]: 202,
};

const dadosPessoais = ({ nome, cpf, nascimento, contatos }: Person) => ({
  nome,
  cpf,
  dataNascimento: nascimento,
  ...(contatos && { email: `${plain(nome.split(' ')[0])}@correio.example`, telefone: `(48) 90000-${cpf.slice(-4)}` }),
});

/** One person in one contract. */
const beneficiario = (person: Person, { numeroContrato, descricaoContrato }: Contrato, more?: Partial<Beneficiario>) =>
  withCardData({
    chaveUnica: person.chaveUnica,
    dadosPessoais: dadosPessoais(person),
    dadosDoPlano: {
      idPlano: planIds[numeroContrato],
      descricao: descricaoContrato,
      matricula: `${numeroContrato.slice(-6)}${person.chaveUnica.slice(-4)}`,
      tipoUsuario: { descricao: person.tipo },
    },
    dadosDoContrato: { numeroContrato },
    cartao: { apresentaCartaoVirtual: true, via: 1, ...cards[numeroContrato] },
    ...more,
  });

const usuario = (login: string, person: Person, more?: Partial<UsuarioLogado>) => ({
  chaveUnica: person.chaveUnica,
  login,
  nome: person.nome,
  dadosPessoais: dadosPessoais(person),
  ...more,
  // Only a member with several profiles sees the providers' area.
  permissoes: [...(more?.permissoes ?? []), ...(more?.perfis ? [] : [{ funcionalidade: '250', ocultar: true }])],
});

/** A member of one contract who sees nobody else's data. */
const alone = (login: string, person: Person, contract: Contrato, more?: Partial<UsuarioLogado>) => ({
  usuarioLogado: usuario(login, person, more),
  contratos: [
    {
      ...contract,
      tipoRelacionamento: { descricao: person.tipo },
      ...(person.tipo === 'Titular' && { dadosTitular: { nome: person.nome } }),
    },
  ],
  beneficiarios: [beneficiario(person, contract)],
});

const withoutContract = (login: string, person: Person, more?: Partial<UsuarioLogado>) => ({
  usuarioLogado: usuario(login, person, more),
  contratos: [],
  beneficiarios: [],
});

export const members: Member[] = [
  {
    operator: 'zelumar',
    about: 'holder, two contracts, dependants',
    cpf: marina.cpf,
    senha: 'mar12345',
    payload: {
      versaoConfiguracaoIntegracao: 1,
      usuarioLogado: usuario('marina', marina),
      contratos: [saude, dental],
      beneficiarios: [
        beneficiario(marina, saude),
        beneficiario(caio, saude),
        beneficiario(teo, saude, { acessoFuncionalidade: ['3', '4', '53'] }),
        beneficiario(nina, saude),
        beneficiario(marina, dental),
      ],
      agenteRelacionamento: {
        linkFoto: 'files/zelumar/agente.svg',
        nome: 'Iara Montevel',
        tituloApresentacao: 'Agente de relacionamento da equipe Maré Alta',
        telefone: '(48) 90000-0001',
        whatsapp: '(48) 90000-0002',
      },
      zorna: { fila: 'Atenção à família', região: 'São Brás do Mar', prioridade: 2 },
    },
  },
  {
    operator: 'zelumar',
    about: 'dependant, without the finance group',
    cpf: teo.cpf,
    senha: 'teo12345',
    payload: alone('teo', teo, saude, {
      permissoes: [
        { funcionalidade: '200', acesso: false, mensagemBloqueio: 'O financeiro é só para o titular do plano.' },
      ],
    }),
  },
  {
    operator: 'zelumar',
    about: 'several profiles, company data, colours of her own',
    cpf: heloisa.cpf,
    senha: 'helo12345',
    payload: {
      versaoConfiguracaoIntegracao: 2,
      usuarioLogado: usuario('heloisa', heloisa, {
        dadosPessoais: undefined,
        pessoaFisica: dadosPessoais(heloisa),
        pessoaJuridica: { razaoSocial: 'Clínica Albuforte Ltda.', cnpj: '41010000000150' },
        esquemaCor: 'cooperados',
        perfis: [
          {
            chavePerfil: 'beneficiario',
            descricaoPerfil: 'Beneficiária',
            dadosPerfil: { beneficiarios: [beneficiario(heloisa, cooperados)] },
          },
          {
            chavePerfil: 'cooperado',
            descricaoPerfil: 'Médica cooperada',
            dadosPerfil: {
              crm: '00000-SC',
              chaveUnica: 'COOP-0417',
              nome: heloisa.nome,
              titulo: 'Dra.',
              dadosConselho: { numero: '00000-SC' },
              contato: { telefoneCelular: '(48) 90000-0500', email: 'heloisa@correio.example' },
            },
          },
        ],
      }),
      contratos: [cooperados],
    },
  },
  {
    operator: 'zelumar',
    about: 'functionalities blocked and hidden',
    cpf: dalva.cpf,
    senha: 'dalva12345',
    payload: alone('dalva', dalva, individual, {
      permissoes: [
        { funcionalidade: '14', acesso: false, mensagemBloqueio: 'Seus boletos agora são pagos pela empresa.' },
        { funcionalidade: '53', acesso: false },
        { funcionalidade: '61', ocultar: true },
        { funcionalidade: '8002', ocultar: true },
      ],
    }),
  },
  {
    operator: 'zelumar',
    about: 'no contract, no contact for a password code',
    cpf: ivo.cpf,
    senha: 'ivo12345',
    payload: withoutContract('ivo', ivo, {
      permissoes: [
        {
          funcionalidade: '3',
          acesso: false,
          mensagemBloqueio: 'Sua carteirinha está em análise. Volte em até 2 dias úteis.',
        },
      ],
    }),
  },
  {
    operator: 'zelumar',
    about: 'the server ends the session after a few calls',
    cpf: livia.cpf,
    senha: 'livia12345',
    callsServed: 5,
    payload: alone('livia', livia, individual),
  },
  {
    operator: 'zelumar',
    about: 'blocked until the password is recovered',
    cpf: rui.cpf,
    senha: 'rui12345',
    situacao: 'bloqueada',
    payload: alone('rui', rui, individual),
  },
  {
    operator: 'zelumar',
    about: 'inactive plan',
    cpf: odete.cpf,
    senha: 'odete12345',
    situacao: 'inativa',
    payload: alone('odete', odete, individual),
  },
  {
    operator: 'zelumar',
    about: 'no password yet: first access, born on 05/10/1995',
    cpf: otavio.cpf,
    payload: alone('otavio', otavio, individual),
  },
  {
    operator: 'brisalva',
    about: 'holder, two contracts, one relative',
    cpf: selma.cpf,
    senha: 'selma12345',
    payload: {
      usuarioLogado: usuario('selma', selma),
      contratos: [essencial, bemEstar],
      beneficiarios: [beneficiario(selma, essencial), beneficiario(bento, essencial), beneficiario(selma, bemEstar)],
    },
  },
  {
    operator: 'brisalva',
    about: 'relative of the holder, without the bills',
    cpf: bento.cpf,
    senha: 'bento12345',
    payload: alone('bento', bento, essencial, {
      permissoes: [{ funcionalidade: '14', acesso: false, mensagemBloqueio: 'Os boletos ficam com a titular.' }],
    }),
  },
  {
    operator: 'brisalva',
    about: 'no contract, no contact for a password code',
    cpf: gilda.cpf,
    senha: 'gilda12345',
    payload: withoutContract('gilda', gilda),
  },
];

export function findMember(login: string): Member {
  const member = members.find(({ payload }) => payload.usuarioLogado.login === login);
  if (member) return member;
  const logins = members.map(({ payload }) => payload.usuarioLogado.login);
  throw new Error(`There is no sample member "${login}". There are: ${logins.join(', ')}.`);
}

/** The people whom a member sees, wherever the login names them. */
export const beneficiariosOf = ({ usuarioLogado, beneficiarios = [] }: Member['payload']): Beneficiario[] =>
  usuarioLogado.perfis?.flatMap(({ dadosPerfil }) => dadosPerfil?.beneficiarios ?? []) ?? beneficiarios;
