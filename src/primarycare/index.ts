// For the panel beside a call. The stack isn't listed here, since it loads when it is opened.

export { toAgendaParams } from './activity/params';
export type { AtividadeDetalhe } from './activity/types';
export { useAtividadeDaChamada } from './activity/useAtividade';
export { AgendaAPSComponent } from './appointment/AgendaAPSComponent';
