// What a call shows of the programme. No stack stands here: it loads when it is opened.

export { toAgendaParams } from './activity/params';
export type { AtividadeDetalhe } from './activity/types';
export { useAtividade } from './activity/useAtividade';
export { AgendaAPSComponent } from './appointment/AgendaAPSComponent';
