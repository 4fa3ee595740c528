import { formatToApiDateFromDate } from '../core/helpers/dates';
import type { ModeloCartaoVirtual } from '../core/member/cardModels';
import type { RootState } from '../core/store';

/** The standard card, and the cards of an operator family for its beneficiaries and for its doctors. */
export const TipoCartaoVirtual = { padrao: 1, ravinel: 2, ravinelCooperado: 3 } as const;

/** The card models of the session's beneficiaries. They belong to the operator and hold no member's data. */
interface CartaoVirtualState {
  data: ModeloCartaoVirtual[];
  /** The ids to which the last answer belongs, as texts; "undefined" for a person without one. */
  pedidos: string[];
  /** Day of the last answer or failure. */
  dataAtualizacao: string;
  error: unknown;
  loading: boolean;
}

const today = () => formatToApiDateFromDate(new Date());

const initialState: CartaoVirtualState = {
  data: [],
  pedidos: [],
  dataAtualizacao: today(),
  error: null,
  loading: false,
};

export const fetchCartaoVirtualSaga = (payload: { modelos: unknown[] }) =>
  ({ type: 'CARTAO_VIRTUAL:FETCH_DATA_SAGA', payload }) as const;
export const fetchCartaoVirtualSuccess = (payload: ModeloCartaoVirtual[], pedidos: unknown[]) =>
  ({ type: 'CARTAO_VIRTUAL:FETCH_DATA_SUCCESS', payload, pedidos }) as const;
export const fetchCartaoVirtualError = (payload: unknown) =>
  ({ type: 'CARTAO_VIRTUAL:FETCH_DATA_ERROR', payload }) as const;
/** Loads the card's configuration in the background. */
export const fetchCartaoVirtualConfig = () => ({ type: 'CARTAO_VIRTUAL:FETCH_CONFIG' }) as const;

type CartaoVirtualAction = ReturnType<
  typeof fetchCartaoVirtualSaga | typeof fetchCartaoVirtualSuccess | typeof fetchCartaoVirtualError
>;

export function cartaoVirtualReducer(state = initialState, action: CartaoVirtualAction): CartaoVirtualState {
  switch (action.type) {
    case 'CARTAO_VIRTUAL:FETCH_DATA_SAGA':
      return { ...state, error: null, loading: true };
    case 'CARTAO_VIRTUAL:FETCH_DATA_SUCCESS':
      return {
        data: action.payload,
        pedidos: action.pedidos.map(String),
        dataAtualizacao: today(),
        error: null,
        loading: false,
      };
    case 'CARTAO_VIRTUAL:FETCH_DATA_ERROR':
      return { ...state, dataAtualizacao: today(), error: action.payload, loading: false };
    default:
      return state;
  }
}

export const getLoadingCartaoVirtual = (state: RootState) => state.cartaoVirtual.loading;

export const getPedidosCartaoVirtual = (state: RootState) => state.cartaoVirtual.pedidos;
