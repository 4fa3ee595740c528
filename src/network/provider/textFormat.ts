import { toNumber } from '../../core/helpers/values';
import type { Numerico, Talvez } from '../../core/types';
import type { Prestador } from '../types';
import type { PrestadorDetalhe } from './types';

/** Words that stay in small letters. */
const stopWords = new Set(
  `de a o que e do da em um para é com não uma os no se na por mais as dos como mas foi ao ele das tem à seu sua ou
  ser quando muito há nos já está eu também só pelo pela até isso ela entre era depois sem mesmo aos ter seus quem
  nas me esse eles estão você tinha foram essa num nem suas meu às minha têm numa pelos elas havia seja qual será
  nós tenho lhe deles essas esses pelas este fosse dele tu te vocês vos lhes meus minhas teu tua teus tuas nosso
  nossa nossos nossas dela delas esta estes estas aquele aquela aqueles aquelas isto aquilo estou estamos estive
  esteve estivemos estiveram estava estávamos estavam estivera estivéramos esteja estejamos estejam estivesse
  estivéssemos estivessem estiver estivermos estiverem hei havemos hão houve houvemos houveram houvera houvéramos
  haja hajamos hajam houvesse houvéssemos houvessem houver houvermos houverem houverei houverá houveremos houverão
  houveria houveríamos houveriam sou somos são éramos eram fui fomos fora fôramos sejamos sejam fôssemos fossem for
  formos forem serei seremos serão seria seríamos seriam temos tém tínhamos tinham tive teve tivemos tiveram tivera
  tivéramos tenha tenhamos tenham tivesse tivéssemos tivessem tiver tivermos tiverem terei terá teremos terão teria
  teríamos teriam`.split(/\s+/),
);

const upperCase = 1;
const camelCase = 2;

const capitalizeFirstLetter = (text: string) =>
  text
    .toLowerCase()
    .split(' ')
    .map((word) => (stopWords.has(word) ? word : word.charAt(0).toUpperCase() + word.slice(1)))
    .join(' ');

/** A text in the letter case that the operator has chosen. */
export function applyTextFormat(text: Talvez<string>, format: Numerico): string {
  const given = text ?? '';
  const chosen = toNumber(format, undefined);
  if (chosen === upperCase) return given.toUpperCase();
  return chosen === camelCase ? capitalizeFirstLetter(given) : given;
}

function formatFields<Item>(record: Item, fields: (keyof Item)[], format: Numerico): Item {
  if (!format) return record;
  const formatted = fields.map((field) => {
    const value: unknown = record[field];
    return [field, typeof value === 'string' || value === undefined ? applyTextFormat(value, format) : value];
  });
  return { ...record, ...Object.fromEntries(formatted) };
}

export const formatTextosPrestador = (prestador: Prestador, format: Numerico) =>
  formatFields(prestador, ['nome', 'esp', 'bairro', 'endereco', 'complemento'], format);

export const formatTextosDetalhePrestador = (detalhe: PrestadorDetalhe, format: Numerico) =>
  formatFields(detalhe, ['nome_prestador', 'especialidade', 'bairro', 'endereco', 'nome_cidade'], format);
