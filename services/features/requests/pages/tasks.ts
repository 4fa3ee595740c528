/*
 * Supplies the sample pending tasks of a member, chosen by login. The entries differ on purpose in
 * form: ids and dates come as text or as numbers, and some fields are absent, so code that reads
 * them must accept each form.
 */
import type { Tarefa } from '../../../../src/home/slots/tasks/types.ts';
import type { Member } from '../../../data/members.ts';
import { inDays, inMinutes } from '../../../helpers/dates.ts';

const CHATBOT = 9010;
const DAY_MINUTES = 24 * 60;

/**
 * The values are functions so that the relative dates are worked out at each call and don't age
 * with the server. Three days ahead is 3 * 1440 = 4320 minutes; T-3103 expired 2880 minutes ago.
 */
const byLogin: Record<string, (() => Tarefa[]) | undefined> = {
  marina: () => [
    {
      taskId: 'T-3101',
      idFuncionalidade: CHATBOT,
      descricao: 'Envie o pedido médico para concluir a autorização do seu exame.',
      createdAt: inMinutes(-40),
      expirationAt: inMinutes(3 * DAY_MINUTES),
    },
    {
      taskId: 'T-3102',
      idFuncionalidade: String(CHATBOT),
      descricao:
        'Para incluir a Nina no plano odontológico ainda faltam a certidão de nascimento, um comprovante de ' +
        'endereço dos últimos três meses e a declaração de saúde assinada pelos dois responsáveis. Você pode ' +
        'fotografar os documentos e enviá-los na própria conversa.',
      createdAt: Date.parse(inDays(-1, '16:20')),
    },
    {
      taskId: 'T-3103',
      idFuncionalidade: CHATBOT,
      descricao: 'Confirme os dados bancários do seu reembolso.',
      createdAt: inDays(-9, '08:05'),
      expirationAt: inMinutes(-2 * DAY_MINUTES),
    },
    {
      taskId: 'T-3104',
      descricao: 'Retire a carteirinha do Téo em uma das nossas unidades.',
      createdAt: inDays(-4, '11:30'),
    },
  ],
  heloisa: () => [
    {
      taskId: 3201,
      idFuncionalidade: CHATBOT,
      descricao: 'Atualize o endereço do seu consultório.',
      createdAt: inDays(-2, '09:10'),
    },
  ],
};

/**
 * A login without an entry gets an empty list.
 */
export const tasksOf = ({ payload }: Member) => byLogin[payload.usuarioLogado.login]?.() ?? [];
