import { createHash } from 'node:crypto';
import { makePdf } from '../../helpers/pdf.ts';
import { Refusal, Reply, route } from '../../server/route.ts';

export interface Document {
  title: string;
  lines: string[];
}

const hashOf = (document: Document) => createHash('sha256').update(JSON.stringify(document)).digest('hex').slice(0, 24);

/** Sends documents in both ways that operators use: as content or as an address. */
export function documentShelf(folder: string) {
  const shelf = new Map<string, Document>();

  return {
    /** As a data address with line breaks, as browsers and mail programs write Base64. */
    inBase64: async ({ title, lines }: Document) => ({
      base64: `data:application/pdf;base64,${(await makePdf(title, lines)).toString('base64').replace(/.{76}/g, '$&\r\n')}`,
    }),

    /**
     * Phones store a document under its address. A changed document therefore gets a new address, unless `name` fixes
     * it.
     */
    byAddress(url: string, document: Document, name = hashOf(document)) {
      const file = `${name}.pdf`;
      shelf.set(file, document);
      return { url: `${url}/${folder}/documentos/${file}` };
    },

    route: route({
      name: `${folder}/documentos`,
      path: `/${folder}/documentos/:file`,
      handle: async ({ params }) => {
        const document = shelf.get(params.file);
        if (!document) throw new Refusal(404, 'Este documento não existe mais.');
        return new Reply(await makePdf(document.title, document.lines), {
          headers: { 'Content-Type': 'application/pdf' },
        });
      },
    }),
  };
}

export type DocumentShelf = ReturnType<typeof documentShelf>;

export const writeDay = (day: string) => day.split('-').reverse().join('/');

export const writeReais = (reais: number) => reais.toLocaleString('pt-BR', { style: 'currency', currency: 'BRL' });
