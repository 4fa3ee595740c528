import type { AnotacaoOcorrencia, DetalheOcorrencia } from '../../../src/requests/types.ts';
import type { Member } from '../../data/members.ts';
import { inMinutes } from '../../helpers/dates.ts';

export const statuses = {
  aberta: { status_label: 'Aberta', status_cor: '#1F6FB2' },
  emAnalise: { status_label: 'Em análise', status_cor: '#9A6700' },
  concluida: { status_label: 'Concluída', status_cor: '#1E7B4D' },
  negada: { status_label: 'Negada', status_cor: '#A61B3C' },
  cancelada: { status_label: 'Cancelada', status_cor: '#666666' },
};

/** The fields of a request that its member can still cancel. */
export const cancellable = { permite_cancelamento: true, id_status_cancelamento: 9 };

export interface StoredRequest {
  /** The member who sees it. A visitor's request has none. */
  member?: Member;
  record: DetalheOcorrencia & { id_ocorrencia: number; protocolo: string };
  /** The oldest first. The files of a request are those of its annotations. */
  anotacoes: AnotacaoOcorrencia[];
}

/**
 * What is left out gets a default: the next id and protocol, the present time, the status "Aberta", and the member as
 * the sender.
 */
export type NewRequest = Partial<StoredRequest['record']> & { anotacoes?: AnotacaoOcorrencia[] };

/**
 * Finds the annotations of a request that another feature stores and that is in no list. `url` is the server's address.
 */
export type AnnotationSource = (member: Member, id: string, url: string) => AnotacaoOcorrencia[] | undefined;

interface Choice {
  idFuncionalidade?: string;
  /** Epoch milliseconds, both included. */
  from?: number;
  to?: number;
}

/** The requests of one server. Every feature gets them as `requests`, and adds its samples when it is made. */
export class Requests {
  private readonly all: StoredRequest[] = [];
  readonly annotationSources: AnnotationSource[] = [];
  private lastId = 90_000;

  add(member: Member | undefined, { anotacoes = [], ...given }: NewRequest): StoredRequest {
    const id = given.id_ocorrencia ?? ++this.lastId;
    const user = member?.payload.usuarioLogado;
    const record = {
      id_ocorrencia: id,
      protocolo: `${inMinutes(0).slice(0, 4)}${String(id).padStart(8, '0')}`,
      data_registro: Date.now(),
      tipo_ocorrencia_modo_visualizacao: 2,
      solicitante: user?.nome,
      identificador_solicitante: user?.chaveUnica,
      ...statuses.aberta,
      ...given,
    };
    const data_atualizacao = anotacoes.at(-1)?.data_atualizacao ?? record.data_registro;
    const request = { member, record: { data_atualizacao, ...record }, anotacoes: [...anotacoes] };
    this.all.push(request);
    return request;
  }

  find = (id: unknown) => this.all.find(({ record }) => String(record.id_ocorrencia) === String(id));

  findByProtocol = (protocolo: unknown) => this.all.find(({ record }) => record.protocolo === protocolo);

  annotate(request: StoredRequest, anotacao: Partial<AnotacaoOcorrencia>) {
    // The application tells annotations apart by their time, so no two share one.
    const now = Math.max(Date.now(), Number(request.anotacoes.at(-1)?.data_registro ?? 0) + 1);
    request.anotacoes.push({ data_registro: now, data_atualizacao: now, tipo: 0, ...anotacao });
    request.record.data_atualizacao = now;
  }

  /** A member's requests as the lists get them: by contract, the newest first. */
  list(member: Member, { idFuncionalidade, from = 0, to = Number.POSITIVE_INFINITY }: Choice = {}) {
    const records = this.all
      .filter((request) => request.member === member)
      .map(({ record: { solicitacoes: _answers, abasAtendimento: _tabs, ...row } }) => row)
      .filter((row) => !idFuncionalidade || String(row.id_funcionalidade) === idFuncionalidade)
      .filter((row) => timeOf(row) >= from && timeOf(row) <= to)
      .sort((a, b) => timeOf(b) - timeOf(a));
    const contractOf = (row: DetalheOcorrencia) => row.numero_contrato_solicitacao ?? null;
    const contratos = [...new Set(records.map(contractOf))].map((numeroContrato) => ({
      numeroContrato,
      ocorrencias: records.filter((row) => contractOf(row) === numeroContrato),
    }));
    return { contratos };
  }
}

const timeOf = ({ data_registro }: DetalheOcorrencia) => Number(data_registro ?? 0);
