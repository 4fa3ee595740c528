import type { ContratoResumo, FamiliarLinha } from '../../core/member';

/** A contract, or a person, who carries one. */
export type Escolha = ContratoResumo | FamiliarLinha;

/** What was picked, by the id of the functionality that asked. */
type SelecaoContratoState = Record<string, Escolha | undefined>;

export const setContratoValue = (payload: { idFuncionalidade: string; data?: Escolha }) =>
  ({ type: 'SELECAO_CONTRATO:SET_VALUE', payload }) as const;
const clearContratoValue = (payload: { idFuncionalidade: string }) =>
  ({ type: 'SELECAO_CONTRATO:CLEAR_VALUE', payload }) as const;

type SelecaoContratoAction = ReturnType<typeof setContratoValue | typeof clearContratoValue>;

export function selecaoContrato(state: SelecaoContratoState = {}, action: SelecaoContratoAction): SelecaoContratoState {
  switch (action.type) {
    case 'SELECAO_CONTRATO:SET_VALUE':
      return { ...state, [action.payload.idFuncionalidade]: action.payload.data };
    case 'SELECAO_CONTRATO:CLEAR_VALUE':
      return { ...state, [action.payload.idFuncionalidade]: undefined };
    default:
      return state;
  }
}
