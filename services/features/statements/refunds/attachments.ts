/*
 * Adds sample attachments to the expenses of a refund without changing the objects it was given; a
 * detail without expenses keeps despesas undefined.
 */
import type { AnexoDespesa, DadosReembolso, Despesa } from '../../../../src/statements/refunds/types.ts';
import { type DocumentShelf, writeDay, writeReais } from '../../billing/documents.ts';

const card: AnexoDespesa = {
  descricao: 'Carteirinha.png',
  nameKey: 'cartao.png',
  mimeType: 'image/png',
  url: 'files/zelumar/cartao.png',
  tamanho: '6021',
};

/**
 * An expense without a date gets no date line.
 */
const toReceipt = ({ descricaoTipoServico, numeroProtocolo }: DadosReembolso, despesa: Despesa) => ({
  title: `${despesa.tipoDocumento} ${despesa.numeroDocumento}`,
  lines: [
    `Reembolso ${numeroProtocolo}: ${descricaoTipoServico}`,
    `Emitente: ${despesa.nomeExecutante}`,
    ...(despesa.data ? [`Data: ${writeDay(despesa.data)}`] : []),
    `Valor: ${writeReais(Number(despesa.valorApresentado))}`,
  ],
});

/** Of every three expenses the first has its receipt and a picture, the second an empty list, the third none. */
export function withAttachments(detail: DadosReembolso, documents: DocumentShelf, url: string) {
  // The place, counted from 0, decides: 0 and 3 get a PDF and the picture, 1 and 4 an empty list,
  // while 2 and 5 pass unchanged with whatever attachments they had.
  function attach(despesa: Despesa, place: number): Despesa {
    if (place % 3 === 2) return despesa;
    if (place % 3 === 1) return { ...despesa, anexos: [] };
    // Only expenses that reach this line have a receipt made through documents.
    const receipt = toReceipt(detail, despesa);
    const pdf: AnexoDespesa = {
      descricao: `${receipt.title}.pdf`,
      nameKey: `despesa-${despesa.numeroDocumento}.pdf`,
      mimeType: 'application/pdf',
      ...documents.byAddress(url, receipt),
    };
    return { ...despesa, anexos: [pdf, card] };
  }
  return { ...detail, despesas: detail.despesas?.map(attach) };
}
