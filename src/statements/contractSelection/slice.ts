import type { ContratoResumo, FamiliarLinha } from '../../core/member';

/** The chosen contract. A chosen person stands for their contract. */
export type Escolha = ContratoResumo | FamiliarLinha;

/** The choice made for each functionality, by its id. */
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
