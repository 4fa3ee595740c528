/*
 * Stands in for the operator's own services, which a form reaches through one route.
 * `callOperator` finds the service by its exact address, then checks security group, fixed headers
 * and body in that order, and only then lets it answer from sample data. A request that breaks
 * these rules is thrown as a `Refusal`, whereas a lookup without a match is a normal reply with
 * status false.
 */
import { plain } from '../../helpers/text.ts';
import { insist, Refusal } from '../../server/route.ts';
import { findFault, type Shape } from '../../server/shape.ts';
import { addresses, carteirinhas, ceps, especialidades, medicos, planos } from './data/operatorServices.ts';

interface Request {
  /**
   * Entries of a JSON record, not HTTP headers, so names are case-sensitive and a number stays a
   * number.
   */
  header: Record<string, unknown>;
  url: string;
  body: Record<string, unknown>;
  securityGroup?: string;
}

interface OperatorReply {
  status: boolean;
  mensagem: string;
  data?: unknown;
}

interface OperatorService {
  securityGroup: string;
  /** Fixed headers that it insists on. */
  headers?: Record<string, string>;
  body: Shape;
  answer: (request: Request) => OperatorReply;
}

const found = (data: unknown): OperatorReply => ({ status: true, mensagem: '', data });
const missing = (mensagem: string): OperatorReply => ({ status: false, mensagem });

/** Lists come whole, or narrowed by a search text, or only their beginning. */
function list<Item>(items: Item[], textOf: (item: Item) => string, { header }: Request): OperatorReply {
  const { search, limit } = header;
  // Both sides go through `plain`, so text and search are compared in the same form.
  const matching =
    typeof search === 'string' ? items.filter((item) => plain(textOf(item)).includes(plain(search))) : items;
  // Only a number counts as a limit: 5 gives the first five, 0 an empty list, and '5' as text is
  // ignored.
  return found(typeof limit === 'number' && limit >= 0 ? matching.slice(0, limit) : matching);
}

const fromForm = { 'x-origem': 'formulario' };

const services: Record<string, OperatorService> = {
  [addresses.planos]: { securityGroup: 'consulta', body: {}, answer: () => found(planos) },
  [addresses.medicos]: {
    securityGroup: 'consulta',
    headers: fromForm,
    body: {},
    // Name and specialty are joined into one text, so a search can match either.
    answer: (request) => list(medicos, ({ pessoa, especialidade }) => `${pessoa.nome} ${especialidade}`, request),
  },
  [addresses.especialidades]: {
    securityGroup: 'consulta',
    body: {},
    answer: (request) => list(especialidades, ({ nome }) => nome, request),
  },
  [addresses.carteirinha]: {
    securityGroup: 'cadastro',
    body: { 'numero?': 'text' },
    answer: ({ body }) => {
      // `numero` is optional in the shape; without it the lookup uses the text 'undefined' rather
      // than failing.
      const person = carteirinhas[String(body.numero)];
      return person ? found(person) : missing('Esta carteirinha não existe. Confira os números.');
    },
  },
  [addresses.cep]: {
    securityGroup: 'consulta',
    headers: fromForm,
    body: { 'cep?': 'text' },
    // For an unknown postcode the answer has no data, so the form fills in nothing.
    answer: ({ body }) => {
      const place = ceps[String(body.cep)];
      return place ? found(place) : missing('CEP não encontrado.');
    },
  },
};

/** Calls one of the operator's services on behalf of a form. Only known addresses are reached. */
export function callOperator(request: Request): OperatorReply {
  // hasOwn keeps inherited names such as 'toString' from passing as an address.
  const service = Object.hasOwn(services, request.url) ? services[request.url] : undefined;
  if (!service) throw new Refusal(400, 'O formulário chama um endereço desconhecido.');
  // A request without a group is refused here too, as each service names one.
  if (request.securityGroup !== service.securityGroup)
    throw new Refusal(400, 'O grupo de segurança não é o do serviço.');
  for (const [name, value] of Object.entries(service.headers ?? {}))
    if (request.header[name] !== value)
      throw new Refusal(400, `O serviço da operadora não recebeu o cabeçalho "${name}".`);
  // Must come before `answer`, which reads the body by the names in this shape.
  insist(findFault(request.body, service.body, 'O corpo para a operadora'));
  return service.answer(request);
}
