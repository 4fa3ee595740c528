import { useFuncionalidade } from '../core/functionalities/useFuncionalidade';
import { DinamicHeader } from '../ui/header';

/** The header with the name that the operator gives a functionality. */
export function NamedHeader({ idFuncionalidade }: { idFuncionalidade: string }) {
  return <DinamicHeader title={useFuncionalidade(idFuncionalidade).getInfoFuncionalidade()?.nome} showLine />;
}
