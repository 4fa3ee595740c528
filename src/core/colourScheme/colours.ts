import { blend, contrast } from '../../platform/text/contrast';
import { type EsquemaCor, hasValidEsquemaCor } from './slice';

type Blocks = Record<string, Record<string, unknown> | null | undefined>;

/** Without these, buttons and what marks a choice would be invisible. Any other colour may be missing. */
const builtIn: Blocks = {
  aplicacao: { corPrimariaAplicacao: '#333333' },
  botaoPrincipal: { corBotaoPrincipal: '#333333', corTextoBotaoPrincipal: '#FFFFFF' },
  botaoNegativo: { corBotaoNegativo: '#E33333', corTextoBotaoNegativo: '#FFFFFF' },
};

/** The names of a block's colours. Null is how some operators leave one out. */
const coloursOf = (block: Blocks[string]) =>
  Object.keys(block ?? {}).filter((name) => name.startsWith('cor') && block?.[name] !== null);

/** The six digits of a colour. Its opacity is dropped, because tints add their own. */
const read = (value: unknown) => /^(#[\da-f]{6})([\da-f]{2})?$/i.exec(String(value))?.[1];

/** Screens draw texts and icons in the accent colour, most of them on white. So a light one gets darker. */
function toAccent(colour?: string) {
  let accent = colour;
  for (let percent = 1; colour && accent && contrast(accent, '#FFFFFF') < 3; percent++) {
    accent = blend('#000000', colour, percent).toUpperCase();
  }
  return accent;
}

/** Whether the operator's own scheme has to help out. */
export const hasWrongColour = (scheme: EsquemaCor) =>
  !read(scheme.aplicacao?.corPrimariaAplicacao) ||
  Object.values(scheme).some((block: Blocks[string]) => coloursOf(block).some((name) => !read(block?.[name])));

/**
 * Replaces a colour that can't be read by the one of the operator's own scheme, or else by a built-in one, and darkens a
 * light accent colour.
 */
export function completeScheme(scheme: EsquemaCor, own: EsquemaCor = {}): EsquemaCor {
  if (!hasValidEsquemaCor(scheme)) return scheme;
  const accent = { botaoPrincipal: { corBotaoPrincipal: toAccent(read(scheme.aplicacao?.corPrimariaAplicacao)) } };
  const sources: Blocks[] = [{ ...scheme }, accent, { ...own }, builtIn];
  const complete: Blocks = { ...builtIn, ...scheme };
  for (const block of Object.keys(complete)) {
    const names = [...coloursOf(builtIn[block]), ...coloursOf(complete[block])];
    const colours = names.map((name) => [name, sources.flatMap((source) => read(source[block]?.[name]) ?? [])[0]]);
    if (names.length > 0) complete[block] = { ...complete[block], ...Object.fromEntries(colours) };
  }
  const corPrimariaAplicacao = toAccent(read(complete.aplicacao?.corPrimariaAplicacao));
  return { ...complete, aplicacao: { ...complete.aplicacao, corPrimariaAplicacao } };
}
