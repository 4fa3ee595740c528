export { FilteredHistory } from './FilteredHistory';
export { ListByContrato } from './ListByContrato';
export { ListByContratoSkeleton } from './ListByContratoSkeleton';
