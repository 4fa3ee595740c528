/** A failure of a worker. */
interface LogRegistro {
  event?: string;
  data?: unknown;
}

interface LoggerState {
  /** The newest comes first. */
  logs: LogRegistro[];
}

const initialState: LoggerState = { logs: [] };
/** The list is stored with the state, so it may not grow for ever. */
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
