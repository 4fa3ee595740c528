/** Which introductions this device still has to show, one for each kind of booking. */
const initialState = { teleconsulta: { primeroAcesso: true }, prontoAtendimento: { primeroAcesso: true } };

/**
 * The payload says `primeiroAcesso` while the state says `primeroAcesso`. The reducer translates
 * between them, so both spellings matter to callers and readers.
 */
export const setPrimeiroAcessoTeleconsulta = (payload: { primeiroAcesso: boolean }) =>
  ({ type: 'INTRO:SET_PRIMERO_ACESSO_TELECONSULTA', payload }) as const;
export const setPrimeiroAcessoProntoAtendimento = (payload: { primeiroAcesso: boolean }) =>
  ({ type: 'INTRO:SET_PRIMERO_ACESSO_PRONTO_ATENDIMENTO', payload }) as const;

type IntroAction = ReturnType<typeof setPrimeiroAcessoTeleconsulta | typeof setPrimeiroAcessoProntoAtendimento>;

/**
 * Replaces only the entry of one kind, so having seen one introduction leaves the other due. An
 * unrelated action returns the same object, and subscribers see no change.
 */
export function introReducer(state = initialState, action: IntroAction): typeof initialState {
  switch (action.type) {
    case 'INTRO:SET_PRIMERO_ACESSO_TELECONSULTA':
      return { ...state, teleconsulta: { primeroAcesso: action.payload.primeiroAcesso } };
    case 'INTRO:SET_PRIMERO_ACESSO_PRONTO_ATENDIMENTO':
      return { ...state, prontoAtendimento: { primeroAcesso: action.payload.primeiroAcesso } };
    default:
      return state;
  }
}
