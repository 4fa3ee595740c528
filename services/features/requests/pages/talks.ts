import type { Member } from '../../../data/members.ts';
import { Refusal } from '../../../server/route.ts';
import { newId } from '../../../server/tokens.ts';
import { type Requests, statuses } from '../store.ts';

export interface Line {
  text: string;
  /** Written by the member. */
  own?: boolean;
}

interface Talk {
  member?: Member;
  idFuncionalidade: string;
  /** The task of the feed that led here, or "". */
  taskId: string;
  lines: Line[];
  /** The keys of the files that the member has sent and not deleted. */
  files: Set<unknown>;
  protocolo?: string;
}

/** Conversations with the chatbot. One becomes a request when the member first does something in it. */
export class Talks {
  readonly #all = new Map<string, Talk>();
  readonly #requests: Requests;

  constructor(requests: Requests) {
    this.#requests = requests;
  }

  open(talk: Talk): string {
    const id = newId();
    this.#all.set(id, talk);
    return id;
  }

  get(id: string): Talk {
    const talk = this.#all.get(id);
    if (!talk) throw new Refusal(404, 'Esta conversa não existe.');
    return talk;
  }

  add(id: string, ...lines: Line[]) {
    const talk = this.get(id);
    talk.lines.push(...lines);
    talk.protocolo ??= this.#requests.add(talk.member, {
      id_funcionalidade: talk.idFuncionalidade,
      tipo_ocorrencia_label: 'Assistente virtual',
      assunto: 'Envio de documentos',
      tipo_ocorrencia_modo_visualizacao: 4,
      ...statuses.concluida,
    }).record.protocolo;
  }

  hasFileFor = (member: Member, taskId: unknown) =>
    [...this.#all.values()].some(
      (talk) => talk.member === member && talk.taskId === String(taskId) && talk.files.size > 0,
    );

  findByProtocol = (protocolo: string) => [...this.#all.values()].find((talk) => talk.protocolo === protocolo);
}
