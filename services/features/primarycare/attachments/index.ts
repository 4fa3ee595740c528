/*
 * Answers the programme's requests for documents: their types, a person's list and the content of
 * one document. Each person has a shelf of items, which the list and the detail both read and
 * which the control section can replace. The list gives just the describing fields; the content is
 * read or written when a detail is asked for.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { findMember } from '../../../data/members.ts';
import folder from '../../../folder.cjs';
import { makePdf } from '../../../helpers/pdf.ts';
import { Refusal } from '../../../server/route.ts';
import { section } from '../../../server/sections.ts';
import { enrolledAtFirst } from '../programmes.ts';
import { programmeRoute } from '../route.ts';
import { type Person, type ProgrammeStore, perPerson } from '../store.ts';
import { type Attachment, documentTypes, manyAttachments, sampleAttachments } from './samples.ts';

/**
 * People enrolled at first start with the samples and everybody else with an empty shelf.
 */
const shelfOf = perPerson(({ chaveUnica }) => ({ items: chaveUnica in enrolledAtFirst ? sampleAttachments() : [] }));

/** Pictures come as a browser's tools make them, as a data address. */
async function contentOf({ descricao, file, mimeType, byAddress }: Attachment, { nome }: Person) {
  // Returns before the disk is touched, so a file that does not exist goes unnoticed here.
  if (byAddress) return { url: `files/zelumar/${file}` };
  const lines = [`Paciente: ${nome}`, '', 'Documento de exemplo, sem valor clínico.'];
  const bytes = file ? await readFile(join(folder, 'files/zelumar', file)) : await makePdf(descricao, lines);
  const base64 = bytes.toString('base64');
  // Whatever is read from a file gets the data prefix with its type, a zip too, while a PDF
  // written here goes out as bare base64.
  return { base64: file ? `data:${mimeType};base64,${base64}` : base64 };
}

/**
 * Without a type in the request, the list compares each item's type with itself, so everything
 * passes.
 */
export const attachmentRoutes = (store: ProgrammeStore) => [
  programmeRoute(store, 'listaTiposDocumento', {}, () => ({ tiposDocumento: documentTypes })),
  programmeRoute(store, 'listaAnexos', { 'idTipoDocumento?': 'number' }, ({ person, payload }) => ({
    anexos: shelfOf(person)
      .items.filter(({ type }) => type === (payload.idTipoDocumento ?? type))
      .map(({ codigoDocumento, descricao, dataInclusao, mimeType }) => ({
        codigoDocumento,
        descricao,
        dataInclusao,
        mimeType,
      })),
  })),
  programmeRoute(store, 'detalheAnexo', { idDocumento: 'number' }, async ({ person, payload }) => {
    // Searches the person's own shelf only, so a code that is not on it ends in the 404 below.
    const attachment = shelfOf(person).items.find(({ codigoDocumento }) => codigoDocumento === payload.idDocumento);
    if (!attachment) throw new Refusal(404, 'Não encontramos este documento.');
    return { mimeType: attachment.mimeType, ...(await contentOf(attachment, person)) };
  }),
];

export function attachmentSection(store: ProgrammeStore) {
  const crowd = (login: string) => {
    const member = findMember(login);
    // Replaces the shelf instead of adding to it, so the sample documents are gone from the list
    // and their codes are no longer found.
    shelfOf(store.personOf(member, member.payload.usuarioLogado.chaveUnica)).items = manyAttachments(500);
  };
  return section({
    name: 'programmeAttachments',
    title: 'Anexos do programa',
    fields: { login: { label: 'Pessoa', initial: 'marina', choices: { marina: 'Marina', selma: 'Selma' } } },
    buttons: { crowd: { label: 'Dar 500 anexos', press: ({ login }) => crowd(login) } },
  });
}
