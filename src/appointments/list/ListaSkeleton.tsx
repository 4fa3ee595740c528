import { ListByContratoSkeleton } from '../../ui/records/ListByContratoSkeleton';

/** A title, two shortcuts, two lines and five cards. */
export const ListaSkeleton = () => <ListByContratoSkeleton options={2} tallCards />;
