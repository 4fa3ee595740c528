// What other features use. It exports no stack, because those load when they are opened.

export type { Debito, ListaDebitos, ParametrosBoleto } from './bills/types';
export { type Campo, camposServico, EnumTipoDados, formatByType, labelled } from './copayment/detail/fields';
export { LabelValueList } from './copayment/detail/LabelValueList';
export { formatValorMonetario } from './copayment/model/amounts';
export {
  EnumTipoAgrupamentoExtrato,
  getLabelTipoUsuario,
  groupByKey,
  visualizarNomeBeneficiario,
} from './copayment/model/grouping';
export type { ResumoCoparticipacao } from './copayment/model/shares';
export { MonthBand } from './copayment/month/MonthBand';
export { findMesPedido, setPeriodo } from './copayment/month/periods';
export { EmptyUsage } from './copayment/statement/EmptyUsage';
export { ServiceCard } from './copayment/statement/ServiceCard';
export type { RespostaCoparticipacao } from './copayment/types';
export { DocumentsByType } from './declarations/DocumentsByType';
