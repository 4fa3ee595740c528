/** A failure of a worker. */
interface LogRegistro {
  event?: string;
  data?: unknown;
}

interface LoggerState {
  /** Newest first. */
  logs: LogRegistro[];
}

const initialState: LoggerState = { logs: [] };
/** Limited, because the list is stored with the state. */
const MAX_LOGS = 100;

export const addLogRegistro = (registro: LogRegistro = {}) =>
  ({ type: 'LOG:ADD_LOG_REGISTRO', payload: registro }) as const;

type LoggerAction = ReturnType<typeof addLogRegistro>;

export function loggerReducer(state = initialState, action: LoggerAction): LoggerState {
  switch (action.type) {
    case 'LOG:ADD_LOG_REGISTRO':
      return { logs: [action.payload, ...state.logs].slice(0, MAX_LOGS) };
    default:
      return state;
  }
}
