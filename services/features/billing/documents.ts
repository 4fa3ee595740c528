import { createHash } from 'node:crypto';
import { makePdf } from '../../helpers/pdf.ts';
import { Refusal, Reply, route } from '../../server/route.ts';

export interface Document {
  title: string;
  lines: string[];
}

const hashOf = (document: Document) => createHash('sha256').update(JSON.stringify(document)).digest('hex').slice(0, 24);

/** Hands out documents in both ways that an operator has. */
export function documentShelf(folder: string) {
  const shelf = new Map<string, Document>();

  return {
    /** In lines, as mail programs and some servers write it. */
    inBase64: async ({ title, lines }: Document) => ({
      base64: (await makePdf(title, lines)).toString('base64').replace(/.{76}/g, '$&\r\n'),
    }),

    /** Phones keep a document by its address, so that follows from the content unless it is given a name. */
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
