/*
 * Supplies the sample documents of a care programme and a long run of generated ones. The samples
 * differ on purpose in how their date is written and in where their content comes from: a file, an
 * address or a PDF made on request.
 */
import { inDays } from '../../../helpers/dates.ts';

export interface Attachment {
  /**
   * The samples are numbered from 901 by position, up to 908, so a new entry in the middle
   * renumbers those after it.
   */
  codigoDocumento: number;
  descricao: string;
  /**
   * Comes as a date text, as milliseconds since 1970 or as null, and readers must accept all
   * three.
   */
  dataInclusao: string | number | null;
  mimeType: string;
  /**
   * One of the codes in the list of document types.
   */
  type: number;
  /** Among Zelumar's files; without one a PDF is written. */
  file?: string;
  /**
   * The detail then answers with the file's URL instead of its bytes, so it needs a file.
   */
  byAddress?: boolean;
}

/** Nobody has a certificate. */
export const documentTypes = [
  { codigo: 1, descricao: 'Exames' },
  { codigo: 2, descricao: 'Receitas' },
  { codigo: 3, descricao: 'Orientações' },
  { codigo: 4, descricao: 'Atestados' },
];

const pdf = 'application/pdf';
const zip = { mimeType: 'application/zip', file: 'programa/leituras.zip' };
/**
 * Takes days back as a positive number: 20 means twenty days ago at 14:20.
 */
const ago = (days: number) => inDays(-days, '14:20');

/** Not in the order of their dates. */
export const sampleAttachments = (): Attachment[] =>
  [
    { descricao: 'Plano de cuidado', dataInclusao: ago(20), mimeType: pdf, type: 3 },
    { descricao: 'Receita de uso contínuo 1/2', dataInclusao: Date.parse(ago(2)), mimeType: pdf, type: 2 },
    {
      descricao: 'Eletrocardiograma',
      dataInclusao: ago(45),
      mimeType: 'image/svg+xml',
      type: 1,
      file: 'programa/eletrocardiograma.svg',
      byAddress: true,
    },
    {
      descricao: 'Como montar o prato',
      dataInclusao: ago(12),
      mimeType: 'image/jpeg',
      type: 3,
      file: 'posts/alimentacao.jpg',
    },
    {
      descricao: 'Manual do participante, com orientações para a família e para quem cuida',
      dataInclusao: ago(120),
      mimeType: pdf,
      type: 3,
      file: 'manual.pdf',
      byAddress: true,
    },
    { descricao: 'Leituras do glicosímetro', dataInclusao: ago(6), type: 1, ...zip },
    { descricao: 'Leituras do mês passado', dataInclusao: ago(36), type: 1, ...zip, byAddress: true },
    {
      descricao: 'Hemograma antigo',
      dataInclusao: null,
      mimeType: pdf,
      type: 1,
      file: 'programa/apagado.pdf',
      byAddress: true,
    },
  ].map((attachment, index) => ({ codigoDocumento: 901 + index, ...attachment }));

/**
 * Starts at code 2000, clear of the samples, and goes back one day per document: 500 of them run
 * from 2000 to 2499.
 */
export const manyAttachments = (count: number): Attachment[] =>
  Array.from({ length: count }, (_, index) => ({
    codigoDocumento: 2000 + index,
    descricao: `Relatório diário ${index + 1}`,
    dataInclusao: ago(index),
    mimeType: pdf,
    type: 1,
  }));
