/*
 * Builds the table of card models for each operator, from which the card route picks those whose
 * `modelo` was asked for. A model joins page templates with the paths, masks and defaults for
 * their values. Nothing here fills in a member's data, so the same model serves every member.
 */
import { familyBack, familyFront, standardBack, standardFront } from './pages.ts';

/** `valor` is the path to a value in the beneficiary's record, and also the name of its placeholder in the template. */
interface Variable {
  valor: string;
  mascara?: string;
  /**
   * May hold markup, as the default for the plan's description does.
   */
  valorPadrao?: string;
}

interface Side {
  html: string;
  variaveis: Variable[];
  /**
   * Values named by a bare key instead of a path, such as `clinicaReferencia` on the standard
   * back.
   */
  custom?: { valor: string; mascara?: string }[];
  background?: string;
}

export interface CardModel {
  /**
   * Matched as text against the requested list, so it has to equal `modeloCartao` in the member's
   * card.
   */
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

/**
 * Lets a bare path stand for an entry without mask or default: 'cartao.validade' becomes { valor:
 * 'cartao.validade' }, while an object passes through unchanged.
 */
const variables = (...paths: (string | Variable)[]): Variable[] =>
  paths.map((path) => (typeof path === 'string' ? { valor: path } : path));

/**
 * These entries are shared by the standard and the family cards, so a changed mask shows on both.
 * The masks have room for 10, 11 and 15 characters.
 */
const matricula = { valor: 'dadosDoPlano.matricula', mascara: '###### ####' };
const cpf = { valor: 'dadosPessoais.cpf', mascara: '###.###.###-##' };
const cns = { valor: 'cartao.numeroCns', mascara: '### #### #### ####' };
const tipoUsuario = 'dadosDoPlano.tipoUsuario.descricao';

/**
 * Both sides get the same ink and background. `atendimento` goes into the back as fixed text, not
 * as a placeholder, so it needs no entry in the lists.
 */
const padrao = (brand: string, ink: string, background: string, atendimento: string) => ({
  frente: {
    html: standardFront(brand, ink),
    variaveis: variables(tipoUsuario, 'dadosPessoais.nome', matricula, 'cartao.validade', {
      valor: 'dadosDoPlano.descricao',
      valorPadrao: '<i>Plano não informado</i>',
    }),
    background,
  },
  verso: {
    html: standardBack(atendimento, ink),
    variaveis: variables('dadosPessoais.dataNascimento', cpf, cns),
    custom: [{ valor: 'clinicaReferencia' }],
    background,
  },
});

/**
 * Types 2 and 3 share their pages; 901 and 903 differ only in `modelo`, `tipo`, the contract flag
 * and the front's background. The back has no background.
 */
const familia = (modelo: string, tipo: 2 | 3, background: string): CardModel => ({
  modelo,
  tipo,
  exibeNomePlano: true,
  exibeTipoContratacao: tipo === 2,
  cartaoVirtual: {
    frente: {
      html: familyFront,
      variaveis: variables(
        matricula,
        tipoUsuario,
        cns,
        'cartao.validade',
        'dadosDoPlano.redeAtendimento.codigo',
        'dadosDoPlano.registroAns',
      ),
      background,
    },
    verso: { html: familyBack, variaveis: variables(cpf, 'textoAtendimentoVerso') },
  },
});

/** How each operator's membership cards look, by the key of the operator. */
export const cards: Record<string, CardModel[]> = {
  zelumar: [
    familia('901', 2, 'files/zelumar/cartao-familia.png'),
    {
      modelo: '902',
      tipo: 1,
      exibeQRCode: true,
      qrCode: {
        variaveis: [{ valor: 'dadosDoPlano.matricula', descricao: 'carteirinha' }],
        custom: [{ chave: 'clinicaReferencia', descricao: 'clinica' }],
      },
      utilizarCarencias: true,
      cartaoVirtual: padrao(
        'Zelumar Saúde',
        '#075E5A',
        'files/zelumar/cartao.png',
        'Urgência odontológica: (48) 90000-0411',
      ),
    },
    familia('903', 3, 'files/zelumar/cartao.png'),
  ],
  brisalva: [
    {
      modelo: '801',
      tipo: 1,
      exibeQRCode: false,
      utilizarCarencias: true,
      cartaoVirtual: padrao('Brisalva', '#5B2A86', 'files/brisalva/cartao.png', 'Atendimento: (11) 90000-0420'),
    },
  ],
};
