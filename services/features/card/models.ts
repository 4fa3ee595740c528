/** Where a value stands in the beneficiary's record, which is also the name of its place in the template. */
interface Variable {
  valor: string;
  mascara?: string;
  valorPadrao?: string;
}

interface Side {
  html: string;
  variaveis: Variable[];
  custom?: { valor: string; mascara?: string }[];
  background?: string;
}

interface CardModel {
  modelo: string;
  /** 1 is the standard card; 2 and 3 are the cards of an operator family, for beneficiaries and for its doctors. */
  tipo?: 1 | 2 | 3;
  exibeNomePlano?: boolean;
  exibeTipoContratacao?: boolean;
  exibeQRCode?: boolean;
  qrCode?: { variaveis: { valor: string; descricao: string }[]; custom: { chave: string; descricao: string }[] };
  utilizarCarencias?: boolean;
  cartaoVirtual: { frente: Side; verso: Side };
}

const place = (path: string) => `\${${path}}`;

const rows = (entries: [label: string, path: string][]) =>
  entries.map(([label, path]) => `<p><small>${label}</small><br><b>${place(path)}</b></p>`).join('');

const variables = (...paths: (string | Variable)[]): Variable[] =>
  paths.map((path) => (typeof path === 'string' ? { valor: path } : path));

const frente = (background: string): Side => ({
  html: `<section style="padding:24px;font-family:sans-serif">${rows([
    ['Beneficiário', 'dadosPessoais.nome'],
    ['Carteirinha', 'dadosDoPlano.matricula'],
    ['Plano', 'dadosDoPlano.descricao'],
  ])}</section>`,
  variaveis: variables(
    'dadosPessoais.nome',
    { valor: 'dadosDoPlano.matricula', mascara: '###### ####' },
    { valor: 'dadosDoPlano.descricao', valorPadrao: 'Plano não informado' },
  ),
  background,
});

const verso = (atendimento: string): Side => ({
  html: `<section style="padding:24px;font-family:sans-serif">${rows([
    ['Nascimento', 'dadosPessoais.dataNascimento'],
    ['CPF', 'dadosPessoais.cpf'],
  ])}<p>${atendimento}</p></section>`,
  variaveis: variables('dadosPessoais.dataNascimento', { valor: 'dadosPessoais.cpf', mascara: '###.###.###-##' }),
});

const familia = (modelo: string, tipo: 2 | 3, background: string): CardModel => ({
  modelo,
  tipo,
  exibeNomePlano: true,
  exibeTipoContratacao: tipo === 2,
  cartaoVirtual: {
    frente: {
      html: `<section style="padding:16px;font-family:sans-serif"><h1>${place('cartao.nomeCartao')}</h1>${rows([
        ['Carteirinha', 'dadosDoPlano.matricula'],
        ['Local de atendimento', 'contrato.codigoLocalAtendimento'],
      ])}</section>`,
      variaveis: variables({ valor: 'dadosDoPlano.matricula', mascara: '###### ####' }),
      background,
    },
    verso: {
      html: `<section style="padding:16px;font-family:sans-serif"><img alt="" height="48" src="${place(
        'urlLogoParceiroVerso',
      )}"><p>Registro ANS nº ${place('numeroAns')}</p><p>${place('textoAtendimentoVerso')}</p></section>`,
      variaveis: variables('textoAtendimentoVerso'),
    },
  },
});

/** How each operator's membership cards look, by the key of the operator. */
export const cards: Record<string, CardModel[]> = {
  zelumar: [
    familia('901', 2, 'files/zelumar/cartao.png'),
    {
      modelo: '902',
      tipo: 1,
      exibeQRCode: true,
      qrCode: { variaveis: [{ valor: 'dadosDoPlano.matricula', descricao: 'carteirinha' }], custom: [] },
      cartaoVirtual: { frente: frente('files/zelumar/cartao.png'), verso: verso('Emergência: 192') },
    },
    familia('903', 3, 'files/zelumar/cartao.png'),
  ],
  brisalva: [
    {
      modelo: '801',
      tipo: 1,
      cartaoVirtual: { frente: frente('files/brisalva/cartao.png'), verso: verso('Atendimento: (11) 90000-0420') },
    },
  ],
};
