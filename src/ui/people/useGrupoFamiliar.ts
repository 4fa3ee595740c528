import { useMemo } from 'react';
import { getVisualizaContratosVazios } from '../../core/config/selectors';
import { useConfig } from '../../core/functionalityConfig/useConfig';
import { isEqual, keepEqual } from '../../core/helpers/keepEqual';
import { findValueIntoObject } from '../../core/helpers/values';
import { type Loading, useLoad } from '../../core/hooks/useLoad';
import { BaseApi, judgeLoad } from '../../core/http';
import { type ContratoResumo, mapListaByContrato, type SecaoFamiliar } from '../../core/member';
import { getBeneficiarios, getContratos } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import type { ResponseApi } from '../../core/types';

export interface GrupoFamiliarProps {
  idFuncionalidade?: string | null;
  /** Changes the sections, but only if they come from the login and not from the server. */
  initialCallback?: ((secoes: SecaoFamiliar[]) => SecaoFamiliar[]) | null;
  /** Shows only this contract. */
  numeroContrato?: string | null;
  /** Used instead of the profile in the functionality's configuration. */
  perfilUsuario?: string | null;
  /** Loads only if it isn't false. */
  isWanted?: boolean;
}

/** The people by contract or, for profiles other than the beneficiary's, only the contracts. */
export type GrupoFamiliar = SecaoFamiliar[] | ContratoResumo[];

type Entrada = GrupoFamiliar[number];

export const isSecao = (entrada: Entrada): entrada is SecaoFamiliar => 'data' in entrada;
export const isContrato = (entrada: Entrada): entrada is ContratoResumo => !isSecao(entrada);

const findContratos = (resposta?: ResponseApi) => findValueIntoObject<unknown>(resposta, 'data.data.contratos');

const rota = { urlBase: 'grupoFamiliar', path: '' };

/**
 * The member's family group for one functionality. If the server fails, the group comes from the login, so there is
 * never an error.
 */
export function useGrupoFamiliar(props: GrupoFamiliarProps) {
  const { perfilUsuario } = useConfig(props.idFuncionalidade ?? '');
  return useGrupoDoPerfil({ ...props, perfilUsuario: props.perfilUsuario ?? perfilUsuario });
}

/** The same, for components that already have the functionality's configuration. */
export function useGrupoDoPerfil({
  idFuncionalidade,
  initialCallback,
  numeroContrato,
  perfilUsuario,
  isWanted = true,
}: GrupoFamiliarProps) {
  const id = idFuncionalidade ?? '';
  const contratos = useSelector(getContratos, isEqual);
  const beneficiarios = useSelector(getBeneficiarios, isEqual);
  const exibeVazios = useSelector(getVisualizaContratosVazios);

  const request: Loading<ResponseApi> = useLoad<ResponseApi>({
    configurado: isWanted,
    load: async (shown) => {
      const answer = await new BaseApi(id).doRequest(rota, {}, { idFuncionalidade: id || undefined });
      const { response } = judgeLoad(answer, Boolean(findContratos(shown)));
      // A renewal that fails or brings no list leaves the group that is shown.
      if (!response.status && shown) return { error: response };
      const known = shown ?? response;
      return { data: findContratos(response) ? keepEqual(known, response) : known, error: null };
    },
  });
  const resposta = request.data;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the group changes with its people, contracts and profile. Its colours are drawn by lot, so it must not be built more often.
  const grupo = useMemo<GrupoFamiliar>(() => {
    if (!resposta) return [];
    const todos = mapListaByContrato(
      findContratos(resposta),
      contratos,
      beneficiarios,
      initialCallback,
      id,
      exibeVazios,
      perfilUsuario,
    );
    return numeroContrato ? todos.filter(isSecao).filter(({ contrato }) => contrato === numeroContrato) : todos;
  }, [resposta, contratos, beneficiarios, perfilUsuario]);

  return {
    beneficiarios: grupo,
    contratos: grupo,
    loadingGrupoFamiliar: request.loading,
    isRenewing: request.isRenewing,
    erroGrupoFamiliar: null,
    fetchBeneficiatios: request.fetchData,
  };
}
