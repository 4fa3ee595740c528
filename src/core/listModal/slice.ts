/** A row of the global list modal. A tap calls `action` with the row's value. */
export interface ListModalRow {
  descricao: string;
  value: string;
  action: (value: string) => void;
}

interface ListModalContent {
  title: string;
  list: ListModalRow[];
  /** Whether the member still sees what the list is about. If not, it closes. */
  isStillShown?: () => boolean;
}

interface SimpleListActionModalState extends ListModalContent {
  visible: boolean;
}

const initialState: SimpleListActionModalState = {
  visible: false,
  title: '',
  list: [{ descricao: '', value: '', action: () => {} }],
};

export const showSimpleListActionModal = (payload: ListModalContent) =>
  ({ type: 'SIMPLE_LIST_MODAL:show', payload }) as const;
export const closeSimpleListActionModal = () => ({ type: 'SIMPLE_LIST_MODAL:close' }) as const;

type ListModalAction = ReturnType<typeof showSimpleListActionModal | typeof closeSimpleListActionModal>;

export function simpleListActionModalReducer(
  state = initialState,
  action: ListModalAction,
): SimpleListActionModalState {
  switch (action.type) {
    case 'SIMPLE_LIST_MODAL:show':
      return { ...action.payload, visible: true };
    case 'SIMPLE_LIST_MODAL:close':
      return initialState;
    default:
      return state;
  }
}
