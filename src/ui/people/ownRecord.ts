import { asList } from '../../core/helpers/values';
import { getBeneficiarios, getChaveUnica, getDadosUsuarioLogadoSemContrato } from '../../core/member/slice';
import { type RootState, useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { type GrupoFamiliar, isSecao, useGrupoFamiliar } from './useGrupoFamiliar';

/**
 * The member's own record for a functionality. Who has several contracts acts under the patient's, or else under the first
 * that has them in the functionality's family group.
 */
export function findOwnRecord(state: RootState, grupo: GrupoFamiliar, numeroContrato?: Talvez<string>) {
  const isOwn = ({ chaveUnica }: { chaveUnica: string }) => chaveUnica === getChaveUnica(state);
  const sections = grupo.filter(isSecao).filter(({ data }) => data.some(isOwn));
  return getDadosUsuarioLogadoSemContrato(state, [numeroContrato, ...sections.map(({ contrato }) => contrato)]);
}

const hasSeveral = (state: RootState) =>
  asList(getBeneficiarios(state)).filter(({ chaveUnica }) => chaveUnica === getChaveUnica(state)).length > 1;

/** The same for a screen. Only who has several contracts has to wait for the family group. */
export function useOwnRecord(idFuncionalidade: string) {
  const isWanted = useSelector(hasSeveral);
  const { beneficiarios, loadingGrupoFamiliar } = useGrupoFamiliar({ idFuncionalidade, isWanted });
  const own = useSelector((state) => findOwnRecord(state, beneficiarios));
  return { own, loading: isWanted && loadingGrupoFamiliar };
}
