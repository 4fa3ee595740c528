/*
 * Builds the lists of income reports and capital quota records relative to the current year, and
 * turns a listed record into a document. recordDocument must be given the same list that offered
 * the id; an id missing from it is a 404.
 */
import { yearsAgo } from '../../../helpers/dates.ts';
import { Refusal } from '../../../server/route.ts';
import { type Document, writeReais } from '../../billing/documents.ts';

interface RecordType {
  nome: string;
  registros: { idRegistro: string | number; titulo: string; subTitulo?: string }[];
}

/**
 * Reports for a person use the year as a numeric id, the company's a text id; recordDocument
 * compares strictly, so the type must survive the round trip.
 */
export const incomeReports = (): RecordType[] => [
  {
    nome: 'Pessoa física',
    registros: [1, 2, 3].map(yearsAgo).map((year) => ({
      idRegistro: year,
      titulo: `Informe de rendimentos ${year}`,
      subTitulo: `Para a declaração de ${year + 1}`,
    })),
  },
  {
    nome: 'Pessoa jurídica',
    registros: [
      {
        idRegistro: `pj-${yearsAgo(1)}`,
        titulo: `Comprovante anual de rendimentos pagos e de retenção de tributos na fonte ${yearsAgo(1)}`,
        subTitulo: 'Clínica Albuforte Ltda.',
      },
    ],
  },
];

/**
 * The balance falls by 7,215.50 a year: 86,400.00, then 79,184.50, then 71,969.00.
 */
export const capitalQuotas = (): RecordType[] => [
  {
    nome: 'Extratos anuais',
    registros: [0, 1, 2].map((years) => ({
      idRegistro: `cota-${yearsAgo(years)}`,
      titulo: `Cota capital ${yearsAgo(years)}`,
      subTitulo: `Saldo de ${writeReais(86_400 - years * 7_215.5)}`,
    })),
  },
  { nome: 'Integralização', registros: [{ idRegistro: 'termo', titulo: 'Termo de subscrição de cotas' }] },
  { nome: 'Resgates', registros: [] },
];

export function recordDocument(types: RecordType[], id: string | number, owner = ''): Document {
  const found = types.flatMap(({ registros }) => registros).find(({ idRegistro }) => idRegistro === id);
  if (!found) throw new Refusal(404, 'Não encontramos este documento.');
  return { title: found.titulo, lines: [owner, found.subTitulo ?? '', '', 'Documento de exemplo, sem valor legal.'] };
}
